import { useState } from 'react';
import { View } from 'react-native';

import { ActionLimits } from '@/client/booking/detail/actions/ActionLimits';
import { NextStep } from '@/client/booking/detail/actions/NextStep';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, Pressable, T } from '@/shell/ui';

import { MoreActions } from './MoreActions';

/** What the client can do now: the likeliest step in full, the others folded below it. */
export function DetailActions() {
  const { t } = useI18n();
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.actions}>
      <NextStep />
      <ActionLimits />
      <Pressable
        role="button"
        aria-label={t('booking.moreActions')}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
      >
        <T variant="bodyStrong" color="accent">
          {t('booking.moreActions')}
        </T>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color="accent" />
      </Pressable>
      {isOpen && <MoreActions />}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  actions: { marginTop: spacing.xl, gap: spacing.sm },
  toggle: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
  pressed: { opacity: 0.7 },
}));
