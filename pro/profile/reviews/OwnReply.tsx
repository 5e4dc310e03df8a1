import { View } from 'react-native';

import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

export interface OwnReplyProps {
  caption: string;
  text: string;
  note?: string;
}

/** The professional's reply, with its text as clients read it. */
export function OwnReply({ caption, text, note }: OwnReplyProps) {
  const styles = useStyles();
  return (
    <View style={styles.reply}>
      <T variant="caption" color="textMuted">
        {caption}
      </T>
      <T variant="small">{maskContacts(text)}</T>
      {note && (
        <T variant="caption" color="textMuted">
          {note}
        </T>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  reply: {
    gap: spacing.xs,
    padding: spacing.md,
    borderStartWidth: 3,
    borderStartColor: colors.accent,
    borderRadius: radius.md,
    backgroundColor: colors.surfaceMuted,
  },
}));
