import { View, type ScrollView } from 'react-native';
import type { RefObject } from 'react';

import type { ProBookingView } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';

import { BookingExtras } from '../extras/BookingExtras';
import { Actions } from './Actions';
import { AcceptButton } from './AcceptButton';
import { BookingDetailProvider } from './BookingDetailProvider';
import { ClientPhotos } from './ClientPhotos';
import { OtherTimes } from './OtherTimes';
import { ContactRow } from './ContactRow';
import { DetailHead } from './DetailHead';
import { Facts } from './Facts';
import { LoyaltyNotice } from '../extras/LoyaltyNotice';
import { MoneyCard } from './MoneyCard';
import { Offers } from './Offers';
import { Progress } from './Progress';

export interface DetailProps {
  b: ProBookingView;
  go?: (href: string) => void;
  scrollRef?: RefObject<ScrollView | null>;
  /** Drawn within a list. */
  embedded?: boolean;
}

export const Detail = ({ b, go, scrollRef, embedded = false }: DetailProps) => (
  <BookingDetailProvider booking={b} go={go} scrollRef={scrollRef} embedded={embedded}>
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
