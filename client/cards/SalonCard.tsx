import { StyleSheet, View } from 'react-native';

import type { ClientCard } from '@/core/api/records';
import { brand } from '@/core/domain/brand';
import { clientInitials } from '@/core/domain/salonConstants';
import { radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { isolate } from '@/shell/theme';
import { Button, Card, Divider, Notice, QrCode, T } from '@/shell/ui';

import { CardNotifsToggle } from './CardNotifsToggle';
import { clientCardsText } from './clientCardsText';
import { offersOptInText } from './offersOptInText';
import { Preferences } from './Preferences';
import { WalletButton } from './WalletButton';

interface SalonCardProps {
  card: ClientCard;
  isSavingConsent: boolean;
  onConsent: () => void;
}

/** One salon's card: the code that its team scans, the stamps, and what the client allows. */
export function SalonCard({ card, isSavingConsent, onConsent }: SalonCardProps) {
  const { locale } = useI18n();
  const text = clientCardsText(locale);
  return (
    <Card style={styles.card}>
      <View>
        <T variant="small" color="textMuted">
          {card.salon_name}
        </T>
        <T variant="heading" role="heading">
          {`${isolate(clientInitials(card.name))} · ${isolate(card.name)} · #${card.client_number}`}
        </T>
      </View>
      <View style={styles.code}>
        <QrCode value={clientCardQr(card.id)} size={180} label={text.title} />
      </View>
      {card.loyalty && <Stamps loyalty={card.loyalty} />}
      <Divider />
      <T color="textMuted">{text.photos}</T>
      <Button
        variant="secondary"
        title={card.consent ? text.photosOff : text.photosOn}
        loading={isSavingConsent}
        onPress={onConsent}
      />
      <WalletButton card={card} />
      <CardNotifsToggle card={card} />
      <Divider />
      <Preferences card={card} />
    </Card>
  );
}

/** On the phone of the salon's team it opens the client's record. */
export const clientCardQr = (id: string): string => `${brand.appScheme}://client-record?id=${id}`;

function Stamps({ loyalty }: { loyalty: NonNullable<ClientCard['loyalty']> }) {
  const { locale } = useI18n();
  const { visits, redeemed, target, reward } = loyalty;
  const open = Math.max(0, visits - redeemed);
  return (
    <View>
      <T variant="bodyStrong">{reward}</T>
      <T color="textMuted">{`${open} / ${target} ${clientCardsText(locale).visits}`}</T>
      {open >= target && (
        <Notice
          tone="success"
          icon="gift-outline"
          text={offersOptInText(locale).rewardReady(reward)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.md },
  // White in the dark theme too, or cameras could not read the code.
  code: {
    alignSelf: 'center',
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: '#FFFFFF',
  },
});
