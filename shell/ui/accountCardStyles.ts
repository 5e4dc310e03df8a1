import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

/** Shared by the cards of an account page. */
export const useAccountCardStyles = makeStyles((colors) => ({
  card: {
    gap: spacing.md,
    padding: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 18,
    backgroundColor: colors.surface,
  },
}));
