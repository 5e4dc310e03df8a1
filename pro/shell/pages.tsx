import { Stack } from 'expo-router';

import { textsFor } from '@/core/domain/featureTexts';
import { useI18n } from '@/core/i18n/I18nProvider';
import { lazyScreen } from '@/shell/ui/lazyScreen';

import { PageSkeleton } from './PageSkeleton';
import { goFromStack } from './proHub';

const proCode = () => import('./proCode');

export const ProSpacePage = lazyScreen(async () => (await proCode()).ProSpace, <PageSkeleton />);

/** For the settings of notifications, which the account keeps. */
export const ProNotifCard = lazyScreen(async () => (await proCode()).ProNotifCard);

const Agenda = lazyScreen(async () => (await proCode()).AgendaScreen, <PageSkeleton />);
const BookingDetail = lazyScreen(
  async () => (await proCode()).ProBookingDetailScreen,
  <PageSkeleton />,
);
const Trip = lazyScreen(async () => (await proCode()).ProTripScreen, <PageSkeleton />);

export const ProArrivalQr = lazyScreen(
  async () => (await proCode()).ArrivalQrScreen,
  <PageSkeleton />,
);

export const ProWalletQr = lazyScreen(
  async () => (await proCode()).WalletQrScreen,
  <PageSkeleton />,
);

export const ProQrLinks = lazyScreen(async () => (await proCode()).QrLinksScreen, <PageSkeleton />);

export const ProClient = lazyScreen(
  async () => (await proCode()).ProClientScreen,
  <PageSkeleton />,
);

export const ProGallery = lazyScreen(async () => (await proCode()).GalleryScreen, <PageSkeleton />);

export const ProReviews = lazyScreen(
  async () => (await proCode()).MyReviewsScreen,
  <PageSkeleton />,
);

export function ProAgendaPage() {
  const { t } = useI18n();
  return (
    <>
      <Stack.Screen options={{ title: t('tabs.bookings') }} />
      <Agenda />
    </>
  );
}

const oneAppointment = { fr: 'Rendez-vous', ar: 'الموعد', en: 'Appointment', es: 'Cita' };

export function ProBooking({ id }: { id: string }) {
  const { locale } = useI18n();
  return (
    <>
      <Stack.Screen options={{ title: textsFor(oneAppointment, locale) }} />
      <BookingDetail bookingId={id} go={goFromStack} />
    </>
  );
}

export function ProTrip({ id }: { id: string }) {
  const { t } = useI18n();
  return (
    <>
      <Stack.Screen options={{ title: t('tripPro.title') }} />
      <Trip id={id} />
    </>
  );
}
