import { useEffect, useRef, useState } from 'react';
import { View, type ScrollView } from 'react-native';

import { api } from '@/core/api/backend';
import type { ProUrgentRequest } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Loading, Notice, Query, Screen, T, useAnswered } from '@/shell/ui';
import { MovedCover } from '@/shell/ui/MovedCover';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';
import { useNow } from '@/shell/ui/useNow';

import { achievedText } from '../achievedText';
import { useMySeries, useProBookings, useRowsOnScroll, useUrgentRequests } from '@/pro/kit';
import { useProAction, type RunProAction } from '../useProAction';
import { useProLang } from '../useProLang';
import { AnswerRules } from './AnswerRules';
import { RequestList, type Achieved } from './RequestList';
import { inView, toView } from './requestViews';
import { UrgentRequests } from './UrgentRequests';
import { ViewChips } from './ViewChips';

export interface RequestsScreenProps {
  /** One of `VIEWS`; the pending requests for any other name. */
  initialView?: string;
  /** To a path of the professionals' space. */
  go: (href: string) => void;
}

/** All bookings of a professional, the requests that wait for an answer first. */
export function RequestsScreen({ initialView, go }: RequestsScreenProps) {
  const styles = useStyles();
  const { tx } = useProLang();
  const now = useNow();
  const scroll = useRef<ScrollView>(null);
  const [view, setView] = useState(() => toView(initialView));
  const rows = useRowsOnScroll(8, view);
  const { run, busy, flash, clearFlash } = useProAction();
  const [achieved, setAchieved] = useState<Achieved | null>(null);

  const bookings = useProBookings();
  const series = useMySeries();
  const isPending = view === '';
  const { takesUrgent, urgent } = useUrgentRequests({ enabled: isPending });

  const isOpen = useAnswered(bookings, series, urgent);
  const pending = (bookings.data ?? []).filter((row) => inView(row, '', now));
  // A failed refresh is told above them.
  const cards = [bookings.isError, ...[...(urgent.data ?? []), ...pending].map(({ id }) => id)];

  // A booking tells itself what was done with it, unless that has moved it to another view.
  const hasLeft =
    achieved !== null &&
    !bookings.data?.some((row) => row.id === achieved.bookingId && inView(row, view, now));
  const told = hasLeft ? achievedText(tx, achieved.action) : flash;
  useEffect(() => {
    if (hasLeft) scroll.current?.scrollTo({ y: 0 });
  }, [hasLeft]);

  const pull = usePullToRefresh(() =>
    Promise.all([bookings.refetch(), series.refetch(), takesUrgent && urgent.refetch()]),
  );

  const act: RunProAction = async (key, work, about) => {
    setAchieved(null);
    const succeeded = await run(key, work, about);
    // The answered card is gone from under the finger; what came of it is said at the top.
    if (succeeded) {
      // A move may have been answered meanwhile.
      setAchieved(null);
      scroll.current?.scrollTo({ y: 0 });
    }
    return succeeded;
  };

  const take = async ({ id }: ProUrgentRequest) => {
    if (await act('urgentTake', () => api.pro.acceptUrgentRequest(id))) setView('a-venir');
  };

  return (
    <Screen {...pull} scrollRef={scroll} onScroll={rows.onScroll}>
      <View style={styles.content}>
        <T variant="display" role="heading">
          {tx.title}
        </T>
        {told && <Notice announce tone="success" icon="checkmark-circle" text={told} />}
        <ViewChips
          view={view}
          onChange={(next) => {
            clearFlash();
            setAchieved(null);
            setView(next);
          }}
          pendingCount={pending.length}
        />
        {isOpen ? (
          <>
            <View style={styles.content}>
              {isPending && takesUrgent && (
                <UrgentRequests
                  requests={urgent.data ?? []}
                  isTaking={busy === 'urgentTake'}
                  take={(request) => void take(request)}
                />
              )}
              <Query query={bookings}>
                {(all) => (
                  <RequestList
                    // Keyed: no form of one view stays open in another.
                    key={view}
                    bookings={all}
                    series={series.data ?? []}
                    view={view}
                    now={now}
                    rows={rows.count}
                    busy={busy}
                    run={act}
                    go={go}
                    scrollRef={scroll}
                    onAchieved={(next) => {
                      clearFlash();
                      setAchieved(next);
                    }}
                  />
                )}
              </Query>
              {isPending && <MovedCover cards={cards.join()} />}
            </View>
            {isPending && <AnswerRules />}
          </>
        ) : (
          <Loading />
        )}
      </View>
    </Screen>
  );
}

const useStyles = makeStyles(() => ({ content: { gap: spacing.lg } }));
