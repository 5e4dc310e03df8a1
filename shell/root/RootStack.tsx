import { Stack } from 'expo-router/stack';

import { useI18n } from '@/core/i18n/I18nProvider';
import { useHeaderOptions } from '@/shell/ui/useHeaderOptions';

const noHeader = { headerShown: false };

/** Screens that are not listed have the common header. */
export function RootStack() {
  const { t } = useI18n();
  const chat = { ...noHeader, title: t('tabs.messages') };
  return (
    <Stack screenOptions={useHeaderOptions()}>
      <Stack.Screen name="index" options={noHeader} />
      <Stack.Screen
        name="pro"
        options={{
          ...noHeader,
          title: t('space.proTitle'),
          animation: 'fade',
          gestureEnabled: false,
        }}
      />
      <Stack.Screen name="(tabs)" options={{ headerShown: false, title: t('tabs.home') }} />
      <Stack.Screen name="welcome" options={{ headerShown: false, gestureEnabled: false }} />
      <Stack.Screen name="(auth)" options={noHeader} />
      <Stack.Screen name="booking/messages/[id]" options={chat} />
      <Stack.Screen name="pro-espace/chat/[id]" options={chat} />
    </Stack>
  );
}
