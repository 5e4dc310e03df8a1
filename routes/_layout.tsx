import { QueryClientProvider } from '@tanstack/react-query';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AuthProvider, noDevice } from '@/account/session';
import { ZoneProvider } from '@/market/place/ZoneProvider';
import { I18nProvider } from '@/core/i18n/I18nProvider';
import { ActivePing } from '@/messaging/presence/ActivePing';
import { useLaterScreens } from '@/screens/laterScreen';
import { LiquidOverlay } from '@/shell/liquid';
import { noCallServices } from '@/shell/root/CallServices';
import { Navigation } from '@/shell/root/Navigation';
import { queryClient } from '@/shell/root/queryClient';
import { tellBackendLocale } from '@/shell/root/tellBackendLocale';
import { ThemeProvider } from '@/shell/theme';
import { DialogHost } from '@/shell/ui/DialogHost';

export default function RootLayout() {
  useLaterScreens();
  return (
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <ThemeProvider>
          <I18nProvider onLocaleChange={tellBackendLocale}>
            <AuthProvider device={noDevice}>
              <ActivePing />
              <ZoneProvider>
                <Navigation calls={noCallServices}>
                  <LiquidOverlay />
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
