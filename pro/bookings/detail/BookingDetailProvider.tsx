import { router } from 'expo-router';
import { useRef, useState, type ReactNode, type RefObject } from 'react';
import { Keyboard, View, type ScrollView } from 'react-native';

import type { ProBookingView } from '@/core/api/records';
import { setApart } from '@/core/i18n/setApart';
import { useProCatalog, type ProBookingAction } from '@/pro/kit';

import { useProAction, type RunProAction } from '../useProAction';
import { useProLang } from '../useProLang';
import {
  BookingDetailContext,
  type DetailDrafts,
  type DetailForm,
  type ProBookingDetail,
} from './BookingDetailContext';
import { scrollToView } from './scrollToView';
import { useBookingFacts } from './useBookingFacts';

const NO_DRAFTS: DetailDrafts = {
  reason: '',
  counter: '',
  incidentCategory: 'other',
  incidentText: '',
  extraWork: '',
  extraLabour: '',
  extraParts: '0',
  extraPhotos: [],
  loyaltyMode: 'free',
  loyaltyAmount: '',
};

/** After the keyboard has begun to take its room. */
const SHOW_FORM_MS = 120;

/** What a detail needs of the screen around it. */
export interface DetailSurroundings {
  /** To a path of the professionals' space. */
  go?: (href: string) => void;
  /** Of the screen or the list, so that a field that takes the focus can be brought into view. */
  scrollRef?: RefObject<ScrollView | null>;
  /** What has just been done, which may take the booking off a list; null as an action begins. */
  onAchieved?: (action: ProBookingAction | null) => void;
}

export interface BookingDetailProviderProps extends DetailSurroundings {
  booking: ProBookingView;
  embedded: boolean;
  children: ReactNode;
}

export function BookingDetailProvider(props: BookingDetailProviderProps) {
  const { booking, go, scrollRef, onAchieved, embedded, children } = props;
  const { id } = booking;
  const facts = useBookingFacts(booking, embedded);
  const { run, busy, flash } = useProAction();
  const { locale, when } = useProLang();
  const { serviceName } = useProCatalog();
  const [loyaltyNotice, setLoyaltyNotice] = useState<string | null>(null);
  const [openForm, setOpenForm] = useState<DetailForm | null>(null);
  const [drafts, setDrafts] = useState(NO_DRAFTS);
  const [isMoreOpen, setMoreOpen] = useState(false);
  const top = useRef<View>(null);
  const formRef = useRef<View>(null);

  const edit = (change: Partial<DetailDrafts>) =>
    setDrafts((current) => ({ ...current, ...change }));

  const act: RunProAction = async (key, work) => {
    onAchieved?.(null);
    const name = `${setApart(serviceName(booking), locale)} · ${when(booking.scheduled_start)}`;
    const succeeded = await run(key, work, name);
    if (succeeded) {
      onAchieved?.(key);
      setOpenForm(null);
      // The button pressed is gone, and what came of it is said at the top.
      scrollToView(scrollRef, top);
    }
    return succeeded;
  };

  const detail: ProBookingDetail = {
    ...facts,
    booking,
    embedded,
    mainStyle: embedded ? 'primary' : 'strong',
    busy,
    act,
    flash,
    loyaltyNotice,
    setLoyaltyNotice,
    openForm,
    toggleForm: (form) => {
      setOpenForm(openForm === form ? null : form);
      edit({ reason: '' });
    },
    formRef,
    showForm: () => {
      // With the keyboard up, the field is in view already, and its form's top may be too far above.
      if (Keyboard.isVisible()) return;
      setTimeout(() => scrollToView(scrollRef, formRef), SHOW_FORM_MS);
    },
    drafts,
    edit,
    isMoreOpen,
    setMoreOpen,
    openChat: () =>
      go
        ? go(`/pro/messages/${id}`)
        : router.push({ pathname: '/pro-espace/chat/[id]', params: { id } }),
  };

  return (
    <View ref={top}>
      <BookingDetailContext value={detail}>{children}</BookingDetailContext>
    </View>
  );
}
