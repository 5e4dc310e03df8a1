import { StyleSheet, View } from 'react-native';

import { MoveRequest } from '@/client/booking/detail/actions/MoveRequest';
import { OpenPanel } from '@/client/booking/detail/actions/OpenPanel';
import { OwnReports } from '@/client/booking/detail/actions/OwnReports';
import { PriceCounter } from '@/client/booking/detail/actions/PriceCounter';
import { Reconfirmation } from '@/client/booking/detail/actions/Reconfirmation';
import { SlotProposal } from '@/client/booking/detail/actions/SlotProposal';
import { TookPlaceQuestion } from '@/client/booking/detail/actions/TookPlaceQuestion';
import { spacing } from '@/core/domain/theme';
import { Notice } from '@/shell/ui';
import { MovedCover } from '@/shell/ui/MovedCover';

import { AppointmentHead } from './AppointmentHead';
import { useBookingDetail } from './BookingDetailContext';
import { BookingExtras } from './BookingExtras';
import { BookingStatusSection } from './BookingStatusSection';
import { BookingSummary } from './BookingSummary';
import { BookingTimeline } from './BookingTimeline';
import { ContactCard } from './ContactCard';
import { DetailActions } from './DetailActions';
import { counterPriceCents, proposedStart } from './openProposals';
import { OwnReview } from './OwnReview';
import { SalonArrival } from './SalonArrival';
import { useBookingExtras } from './useBookingExtras';
import { useMoveNotice, type MoveNotice } from './useMoveNotice';

export interface DetailSectionsProps extends MoveNotice {
  isVisible: boolean;
}

export function DetailSections({ isVisible, ...move }: DetailSectionsProps) {
  const detail = useBookingDetail();
  const { booking, status, closure, panel, successText, errorText } = detail;
  const { data: extras = [] } = useBookingExtras(booking);
  useMoveNotice(move);

  // An open panel and a card that awaits an answer show the error themselves.
  const start = proposedStart(detail);
  const price = counterPriceCents(detail);
  const showsError = errorText && !panel && start === null && price === null;

  // Each of these adds, takes away or changes a card, and moves those below it.
  const extra = extras.find((row) => row.status === 'proposed');
  const answers = [start, price, booking.requested_start, closure?.can_answer, extra?.id];
  const arrival = closure?.can_checkin && 'arrival';
  const cards = [status, successText, errorText, arrival, ...answers].filter(Boolean);

  return (
    <>
      <AppointmentHead />
      <View style={styles.cards}>
        <BookingStatusSection />
        {successText ? (
          <Notice tone="success" icon="checkmark-circle" text={successText} announce />
        ) : null}
        {showsError ? <Notice tone="danger" text={errorText} /> : null}
        <SalonArrival isVisible={isVisible} />
        <TookPlaceQuestion />
        <Reconfirmation />
        <SlotProposal />
        <MoveRequest />
        <PriceCounter />
        {extras.length > 0 && <BookingExtras booking={booking} extras={extras} />}
        <ContactCard isVisible={isVisible} />
        <MovedCover cards={cards.join()} />
      </View>
      <OwnReports />
      <BookingSummary />
      <BookingTimeline />
      <OwnReview />
      <DetailActions />
      <OpenPanel />
    </>
  );
}

const styles = StyleSheet.create({
  cards: { marginTop: spacing.lg, gap: spacing.md },
});
