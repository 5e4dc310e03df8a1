import { View } from 'react-native';

import type { ProBookingView } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';

import { BookingExtras } from '../extras/BookingExtras';
import { Actions } from './Actions';
import { AcceptButton } from './AcceptButton';
import { BookingDetailProvider, type DetailSurroundings } from './BookingDetailProvider';
import { ClientPhotos } from './ClientPhotos';
import { OtherTimes } from './OtherTimes';
import { ContactRow } from './ContactRow';
import { DetailHead } from './DetailHead';
import { Facts } from './Facts';
import { LoyaltyNotice } from '../extras/LoyaltyNotice';
import { MoneyCard } from './MoneyCard';
import { Offers } from './Offers';
import { Progress } from './Progress';

export interface DetailProps extends DetailSurroundings {
  b: ProBookingView;
  /** Drawn within a list. */
  embedded?: boolean;
}

export const Detail = ({ b, embedded = false, ...around }: DetailProps) => (
  <BookingDetailProvider {...around} booking={b} embedded={embedded}>
    <View style={{ gap: spacing.lg }}>
      <DetailHead />
      <Offers />
      <Facts />
      <OtherTimes />
      <AcceptButton />
      <ContactRow />
      <LoyaltyNotice />
      <MoneyCard />
      <ClientPhotos />
      <BookingExtras />
      <Progress />
      <Actions />
    </View>
  </BookingDetailProvider>
);
