import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { letterScale, roomForWords } from '@/shell/theme';
import { Button, FooterNote, T, type ButtonProps } from '@/shell/ui';

export interface ChosenOfferFooterProps extends Pick<ButtonProps, 'variant' | 'disabled'> {
  title: string;
  subtitle: string;
  price: string;
  priceNote?: string;
  onChooseSlot: () => void;
}

/** The chosen offer, and the way on to its free times. */
export function ChosenOfferFooter({
  title,
  subtitle,
  price,
  priceNote,
  onChooseSlot,
  ...button
}: ChosenOfferFooterProps) {
  const { t } = useI18n();
  return (
    <View style={styles.footer}>
      <View style={styles.line}>
        <View style={[styles.names, roomForWords()]}>
          <T variant="bodyStrong" numberOfLines={2 * Math.ceil(letterScale())}>
            {title}
          </T>
          <T variant="small" color="textMuted" numberOfLines={2 * Math.ceil(letterScale())}>
            {subtitle}
          </T>
        </View>
        <View style={styles.price}>
          <T variant="bodyStrong">{price}</T>
          {priceNote && (
            <T variant="caption" color="textMuted">
              {priceNote}
            </T>
          )}
        </View>
      </View>
      <Button title={t('v4.chooseSlot')} onPress={onChooseSlot} {...button} />
      <FooterNote text={t('v4.cashFootnote')} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: spacing.sm },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.md,
  },
  names: { flex: 1 },
  price: { maxWidth: '100%', alignItems: 'flex-end', marginStart: 'auto' },
});
