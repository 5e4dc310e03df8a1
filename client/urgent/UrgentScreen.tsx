import { useQuery } from '@tanstack/react-query';
import { Stack } from 'expo-router';
import { useState } from 'react';

import { useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Loading, SignInFirst } from '@/shell/ui';

import { UrgentForm } from './UrgentForm';
import { isOpen, urgentQueries } from './urgentQueries';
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

  if (isLooking) return <Loading />;
  if (followed) return <UrgentWaiting {...followed} onRetry={() => follow(null)} />;
  return <UrgentForm categoryId={categoryId} onOpen={(id, notice) => follow({ id, notice })} />;
}
