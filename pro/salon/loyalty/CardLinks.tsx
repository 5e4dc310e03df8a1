import { useQuery } from '@tanstack/react-query';
import { router } from 'expo-router';
import { View } from 'react-native';

import type { SalonRetention } from '@/core/api/records';
import { salonQrQueries, useLang, walletNote, walletQrApi } from '@/pro/kit';
import { myQrText } from '@/pro/texts';
import { MenuRow, T } from '@/shell/ui';

export interface CardLinksProps {
  retention: SalonRetention;
  go?: (href: string) => void;
}

/** To the card's looks and its printed code, and why clients can't have it yet. */
export function CardLinks({ retention, go }: CardLinksProps) {
  const { lang } = useLang();
  const text = myQrText(lang);
  const wallet = useQuery(salonQrQueries.walletLink()).data;
  const note = walletNote(walletQrApi !== null, wallet, retention);
  return (
    <View>
      {go && (
        <MenuRow
          icon="color-palette-outline"
          title={text.design}
          onPress={() => go('/pro/design-carte')}
        />
      )}
      <MenuRow
        last
        icon="wallet-outline"
        title={text.walletRow}
        onPress={() => router.push('/pro-espace/qr-wallet')}
      />
      {note && (
        <T variant="small" color="textMuted">
          {text[note]}
        </T>
      )}
    </View>
  );
}
