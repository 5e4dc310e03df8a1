import { useQuery } from '@tanstack/react-query';
import { Stack } from 'expo-router';
import { useState } from 'react';

import { useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Loading, SignInFirst } from '@/shell/ui';

import { UrgentForm } from './UrgentForm';
import { isOpen, POLL_MS, urgentQueries } from './urgentQueries';
import { UrgentWaiting } from './UrgentWaiting';

export interface UrgentScreenProps {
  /** Whose services the form offers. */
  categoryId?: string;
  /** Opens on this request instead of the form. */
  requestId?: string;
}

/** A client calls for help at once, and follows the call until somebody comes. */
export function UrgentScreen(props: UrgentScreenProps) {
  const { t } = useI18n();
  const { profile } = useAuth();
  return (
    <>
      <Stack.Screen options={{ title: t('urgent.title') }} />
      {profile ? (
        <UrgentCall key={profile.id} {...props} />
      ) : (
        <SignInFirst icon="flash-outline" title={t('urgent.signIn')} />
      )}
    </>
  );
}

/** The request to follow; `notice` says why it shows in place of the form. */
interface Followed {
  id: string;
  notice?: string;
}

function UrgentCall({ categoryId, requestId }: UrgentScreenProps) {
  const [followed, follow] = useState<Followed | null>(requestId ? { id: requestId } : null);
  // Who left the screen finds their open request again: it can still be followed and called off.
  const [isLooking, setLooking] = useState(!requestId);
  const open = useQuery({ ...urgentQueries.open(), enabled: isLooking });
  if (isLooking && open.isFetchedAfterMount) {
    setLooking(false);
    if (isOpen(open.data)) follow({ id: open.data.id });
  }

  // A call may be under way though its answer was lost: nobody is to look for help elsewhere.
  const [lostAt, setLostAt] = useState<number>();
  const isInDoubt = lostAt !== undefined && !followed;
  const lost = useQuery({
    ...urgentQueries.open(lostAt),
    enabled: isInDoubt,
    refetchInterval: POLL_MS,
  });
  if (isInDoubt && isOpen(lost.data)) follow({ id: lost.data.id });

  if (isLooking) return <Loading />;
  if (followed) {
    const retry = () => {
      setLostAt(undefined);
      follow(null);
    };
    return <UrgentWaiting {...followed} onRetry={retry} />;
  }
  return (
    <UrgentForm
      categoryId={categoryId}
      onOpen={(id, notice) => follow({ id, notice })}
      onLost={() => setLostAt(Date.now())}
    />
  );
}
