import { View } from 'react-native';

import type { Review } from '@/core/api/records';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

export interface ProReplyProps {
  review: Pick<Review, 'pro_reply' | 'pro_reply_status'>;
  /** The professional's. */
  name: string;
}

/** The professional's public answer under a review. */
export function ProReply({ review, name }: ProReplyProps) {
  const { t } = useI18n();
  const styles = useStyles();
  if (!review.pro_reply || review.pro_reply_status !== 'published') return null;
  return (
    <View style={styles.reply}>
      <T variant="caption" color="textMuted">
        {t('reviewReply.by', { name })}
      </T>
      <T variant="small">{maskContacts(review.pro_reply)}</T>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  reply: {
    marginTop: spacing.xs,
    padding: spacing.md,
    borderStartWidth: 3,
    borderStartColor: colors.accent,
    borderRadius: radius.md,
    backgroundColor: colors.surfaceMuted,
  },
}));
