import { Stack } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';

import { lazyScreen } from './lazyScreen';
import { PageSkeleton } from './PageSkeleton';
import { goFromStack } from './proHub';
import { ProAgenda, ProBookingChat, ProBookingDetail } from './stackScreens';

export const ProSpacePage = lazyScreen(
  async () => (await import('./ProSpace')).ProSpace,
  <PageSkeleton />,
);

export function ProAgendaPage() {
  return (
    <>
      <AppointmentsHeader />
      <ProAgenda go={goFromStack} />
    </>
  );
}

export function ProBooking({ id }: { id: string }) {
  return (
    <>
      <AppointmentsHeader />
      <ProBookingDetail bookingId={id} go={goFromStack} />
    </>
  );
}

export const ProChat = ({ id }: { id: string }) => <ProBookingChat id={id} role="professional" />;

function AppointmentsHeader() {
  const { t } = useI18n();
  return <Stack.Screen options={{ title: t('tabs.bookings') }} />;
}
