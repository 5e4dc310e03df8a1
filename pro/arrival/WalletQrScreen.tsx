import { useQuery } from '@tanstack/react-query';
import { Stack } from 'expo-router';

import { salonQrQueries, usePro, walletQrApi, type WalletQrApi } from '@/pro/kit';
import { Notice, Screen } from '@/shell/ui';

import { PrintedCode } from './PrintedCode';
import { walletQrText } from './walletQrText';

/** The code in the salon that puts its loyalty card into a phone's wallet. */
export function WalletQrScreen() {
  const { locale } = usePro();
  return (
    <>
      <Stack.Screen options={{ title: walletQrText(locale).title }} />
      {/* Without the hosted service there are no such cards. */}
      {walletQrApi ? <WalletCode api={walletQrApi} /> : <Screen />}
    </>
  );
}

function WalletCode({ api }: { api: WalletQrApi }) {
  const { locale } = usePro();
  const text = walletQrText(locale);
  const options = salonQrQueries.walletLink();
  const link = useQuery(options);
  return (
    <PrintedCode text={text} link={link} queryKey={options.queryKey} renew={api.renew}>
      {link.data?.loyaltyEnabled === false && (
        <Notice tone="warning" icon="alert-circle-outline" text={text.loyaltyOff} />
      )}
    </PrintedCode>
  );
}
