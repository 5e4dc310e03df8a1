import { Stack } from 'expo-router/stack';

import { useI18n } from '@/core/i18n/I18nProvider';
import { useHeaderOptions } from '@/shell/ui/useHeaderOptions';

const noHeader = { headerShown: false };

/** Screens that are not listed have the common header. */
export function RootStack() {
  const { t } = useI18n();
  return (
    <Stack screenOptions={useHeaderOptions()}>
      <Stack.Screen name="index" options={noHeader} />
      <Stack.Screen
        name="pro"
        options={{ headerShown: false, animation: 'fade', gestureEnabled: false }}
      />
      <Stack.Screen name="(tabs)" options={{ headerShown: false, title: t('tabs.home') }} />
      <Stack.Screen name="welcome" options={{ headerShown: false, gestureEnabled: false }} />
      <Stack.Screen name="(auth)" options={noHeader} />
      <Stack.Screen name="booking/messages/[id]" options={noHeader} />
      <Stack.Screen name="pro-espace/chat/[id]" options={noHeader} />
    </Stack>
  );
}
