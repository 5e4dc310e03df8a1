import { StyleSheet } from 'react-native';

import { T, type TProps } from './T';

export interface FooterNoteProps extends Pick<TProps, 'role' | 'onPress'> {
  text: string;
}

export function FooterNote({ text, ...rest }: FooterNoteProps) {
  return (
    <T variant="small" color="textMuted" center style={styles.note} {...rest}>
      {text}
    </T>
  );
}

const styles = StyleSheet.create({ note: { fontSize: 12, lineHeight: 17 } });
