/*
 * Shows the client's price proposal in one of two forms, chosen by `offer.cents`. While that is
 * null, a single button starts a proposal at the listed price; after that, a stepper shows the
 * amount with the listed price, the permitted range and a link that drops the proposal. No amount
 * is kept in component state: presses go out through `change` as draft updates, and the screen
 * shows whatever the next `offer` prop holds.
 */
import { View } from 'react-native';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, type IconName, Pressable, Spoken, T } from '@/shell/ui';

import { higherOffer, lowerOffer, type PriceOffer } from './priceOffer';
import { TextLink } from './TextLink';
import type { ChangeDraft } from './useRequestDraft';

export interface OwnPriceProps {
  offer: PriceOffer;
  /**
   * Serves as the starting amount of a proposal and is stored with it on each step.
   */
  listedCents: number;
  change: ChangeDraft;
}

/** Lets the client propose a price of their own. */
export function OwnPrice({ offer, listedCents, change }: OwnPriceProps) {
  const { t, locale } = useI18n();
  const styles = useStyles();
  const { cents, min, max } = offer;
  const money = (amount: number) => formatMoney(amount, locale);
  // The listed price travels with the amount, so the draft records what the proposal was made
  // against. Clearing `error` also removes the message the review step shows above its send
  // button.
  const propose = (amount: number) =>
    change({ offer: { cents: amount, listedCents }, error: null });

  // Compared with null rather than tested for truthiness, so an amount of 0 would still count as a
  // proposal. With a listed price of 5000, the first press stores `cents: 5000`, and the next
  // render passes this branch.
  if (cents === null) {
    return (
      <Pressable
        role="button"
        aria-label={t('priceOffer.propose')}
        accessibilityHint={t('priceOffer.proposeHint')}
        onPress={() => change({ offer: { cents: listedCents, listedCents } })}
        style={({ pressed }) => [styles.propose, pressed && styles.pressed]}
      >
        <Icon name="pricetag-outline" color="accent" />
        <View style={styles.texts}>
          <T variant="bodyStrong" color="accent">
            {t('priceOffer.propose')}
          </T>
          <T variant="small" color="textMuted">
            {t('priceOffer.proposeHint')}
          </T>
        </View>
      </Pressable>
    );
  }
  // Used only in the spoken labels; `lowerOffer` and `higherOffer` work out the new amount. With a
  // range of 4000 to 6000, the minus button is disabled at 4000 or below and the plus button at
  // 6000 or above.
  const step = money(offer.step);
  const listed = t('priceOffer.listed', { price: money(listedCents) });
  const range = t('priceOffer.range', { min: money(min), max: money(max) });
  return (
    <View style={styles.offer}>
      <T variant="caption">{t('priceOffer.yourPrice')}</T>
      <View style={styles.stepper}>
        <StepButton
          icon="remove"
          label={t('priceOffer.less', { step })}
          disabled={cents <= min}
          onPress={() => propose(lowerOffer(offer, cents))}
        />
        <Spoken variant="title" center text={money(cents)} style={styles.texts} />
        <StepButton
          icon="add"
          label={t('priceOffer.more', { step })}
          disabled={cents >= max}
          onPress={() => propose(higherOffer(offer, cents))}
        />
      </View>
      <T variant="small" color="textMuted">{`${listed} · ${range}`}</T>
      <T variant="small" color="textMuted">
        {t('priceOffer.proposeHint')}
      </T>
      <TextLink title={t('priceOffer.reset')} onPress={() => change({ offer: null })} />
    </View>
  );
}

interface StepButtonProps {
  icon: IconName;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * Only an icon is visible, so `label` is the button's whole name for a screen reader.
 */
function StepButton({ icon, label, disabled, onPress }: StepButtonProps) {
  const styles = useStyles();
  return (
    <Pressable
      repeats
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.step, pressed && styles.pressed, disabled && styles.disabled]}
    >
      <Icon name={icon} color="accent" />
    </Pressable>
  );
}

/**
 * `texts` takes the free width in both forms, which pushes the two step buttons to the ends of the
 * row. A step button is a circle because its radius of 24 is half its side of 48.
 */
const useStyles = makeStyles((colors) => ({
  propose: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.sm,
  },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.4 },
  texts: { flex: 1 },
  offer: { gap: spacing.sm, paddingVertical: spacing.sm },
  stepper: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  step: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.accent,
    borderRadius: 24,
  },
}));
