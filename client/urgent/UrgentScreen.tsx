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

interface Followed {
  id: string;
  /** Shows in place of a form that may say something else by now. */
  isEarlier?: boolean;
}

function UrgentCall({ categoryId, requestId }: UrgentScreenProps) {
  const [followed, follow] = useState<Followed | null>(requestId ? { id: requestId } : null);
  // Who left the screen finds their open request again: it can still be followed and called off.
  const [isLooking, setLooking] = useState(!requestId);
  const latest = useQuery({ ...urgentQueries.latest(), enabled: isLooking });
  /** The last one before this form; undefined when it could not be read. */
  const [formerId, setFormerId] = useState<string | null>();
  if (isLooking && latest.isFetchedAfterMount) {
    setLooking(false);
    if (!latest.isError) setFormerId(latest.data?.id ?? null);
    if (isOpen(latest.data)) follow({ id: latest.data.id });
  }

  // Somebody may be called, or on the way, though the answer was lost: nobody is to call another one.
  const [lostAt, setLostAt] = useState<number>();
  const isInDoubt = lostAt !== undefined && !followed;
  const lost = useQuery({
    ...urgentQueries.latest(lostAt),
    enabled: isInDoubt,
    refetchInterval: POLL_MS,
  });
  if (isInDoubt && lost.data) {
    const isNew = formerId === undefined ? isOpen(lost.data) : lost.data.id !== formerId;
    if (isNew) follow({ id: lost.data.id, isEarlier: true });
  }

  if (isLooking) return <Loading />;
  if (followed) {
    const retry = () => {
      setFormerId(followed.id);
      setLostAt(undefined);
      follow(null);
    };
    return <UrgentWaiting {...followed} onRetry={retry} />;
  }
  return (
    <UrgentForm
      categoryId={categoryId}
      onOpen={(id, isEarlier) => follow({ id, isEarlier })}
      onLost={() => setLostAt(Date.now())}
    />
  );
}
