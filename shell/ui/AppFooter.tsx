import { Linking, StyleSheet, View } from 'react-native';

import { brand } from '@/core/domain/brand';
import { minTouchTarget, spacing } from '@/core/domain/theme';

import { Divider } from './Divider';
import { FooterNote } from './FooterNote';
import { Pressable } from './Pressable';

export interface AppFooterProps {
  /** The support address, or an empty text when there is none. */
  email: string;
}

export function AppFooter({ email }: AppFooterProps) {
  // A phone without a mail app still shows the address, to be copied by hand.
  const writeMail = () => void Linking.openURL(`mailto:${email}`).catch(() => {});
  return (
    <View style={styles.footer}>
      <Divider />
      <View style={styles.lines}>
        <FooterNote text={brand.name} />
        {email ? (
          <Pressable role="link" onPress={writeMail} style={styles.link}>
            <FooterNote text={email} />
          </Pressable>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: spacing.xl, gap: spacing.lg },
  lines: { alignItems: 'center', gap: 2 },
  link: { minHeight: minTouchTarget, justifyContent: 'center', paddingHorizontal: spacing.lg },
});
