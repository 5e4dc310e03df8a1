import { QueryClientProvider } from '@tanstack/react-query';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AuthProvider } from '@/account/session';
import { callServices, device, IncomingCall, startCalls } from '@/calls/root';
import { isSupabaseConfigured } from '@/core/api/backend';
import { ZoneProvider } from '@/market/place/ZoneProvider';
import { I18nProvider } from '@/core/i18n/I18nProvider';
import { ActivePing } from '@/messaging/presence/ActivePing';
import { useLaterScreens } from '@/screens/laterScreen';
import { LiquidOverlay } from '@/shell/liquid';
import { Navigation } from '@/shell/root/Navigation';
import { queryClient } from '@/shell/root/queryClient';
import { tellBackendLocale } from '@/shell/root/tellBackendLocale';
import { ThemeProvider } from '@/shell/theme';
import { DialogHost } from '@/shell/ui/DialogHost';

startCalls();

export default function RootLayout() {
  useLaterScreens();
  return (
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <ThemeProvider>
          <I18nProvider onLocaleChange={tellBackendLocale}>
            <AuthProvider device={device}>
              <ActivePing />
              <ZoneProvider>
                <Navigation calls={callServices}>
                  <LiquidOverlay />
                  {isSupabaseConfigured && <IncomingCall />}
                  <DialogHost />
                </Navigation>
              </ZoneProvider>
            </AuthProvider>
          </I18nProvider>
        </ThemeProvider>
      </QueryClientProvider>
    </SafeAreaProvider>
  );
}
