import { Stack, useRouter } from 'expo-router';
import { useState } from 'react';

import { useAuth } from '@/account/session';
import type { NewBookingParams } from '@/market/bookings/NewBookingParams';
import { useI18n } from '@/core/i18n/I18nProvider';
import {
  Button,
  Empty,
  ErrorState,
  goBack,
  HeaderBack,
  headerBackButton,
  headerSides,
  HeaderTitle,
  Loading,
  Screen,
  useHeaderMirrored,
  type QueryState,
} from '@/shell/ui';

import { ReviewStep } from './ReviewStep';
import { TimeStep } from './TimeStep';
import { useAddPhoto } from './useAddPhoto';
import { useBookingRequest } from './useBookingRequest';
import { useSendRequest } from './useSendRequest';
import { useStepBack } from './useStepBack';

export type NewBookingScreenProps = Partial<NewBookingParams>;

/** Where a client asks a professional for an appointment. */
export function NewBookingScreen(params: NewBookingScreenProps) {
  const personId = useAuth().profile?.id ?? null;
  // Signing in again keeps what was typed; another person starts afresh.
  const [lastPersonId, setLastPersonId] = useState(personId);
  if (personId !== null && personId !== lastPersonId) setLastPersonId(personId);
  return <OpenRequest key={lastPersonId} {...params} />;
}

function OpenRequest(params: NewBookingScreenProps) {
  const { isSignedIn, change, reads, request } = useBookingRequest(params);
  // Here, and not in the second step: they outlive a return to the first.
  const sending = useSendRequest(change);
  const photos = useAddPhoto(change);

  const step = request && request.draft.step;
  const showFirstStep = () => change({ step: 1 });
  useStepBack(step ?? 1, showFirstStep);

  return (
    <>
      <Header isSignedIn={isSignedIn} step={step} onBack={showFirstStep} />
      {!isSignedIn ? (
        <SignInFirst />
      ) : !request ? (
        <NotYet reads={reads} />
      ) : step === 1 ? (
        <TimeStep request={request} />
      ) : (
        <ReviewStep request={request} {...sending} {...photos} />
      )}
    </>
  );
}

interface HeaderProps {
  isSignedIn: boolean;
  /** Null until the steps are there. */
  step: 1 | 2 | null;
  onBack: () => void;
}

/** One for all states: a header keeps every option that the next state does not replace. */
function Header({ isSignedIn, step, onBack }: HeaderProps) {
  const { t } = useI18n();
  const mirrored = useHeaderMirrored();
  const title = step === 2 ? 'v4.reviewTitle' : isSignedIn ? 'v4.slotsTitle' : 'booking.newTitle';
  return (
    <Stack.Screen
      options={{
        title: t(title),
        headerTitle: ({ children }) => (
          <HeaderTitle title={children} subtitle={step ? t('v4.step', { n: step }) : undefined} />
        ),
        gestureEnabled: step !== 2,
        ...headerSides(
          mirrored,
          step === 2
            ? ({ tintColor }) => <HeaderBack tintColor={tintColor} onPress={onBack} />
            : headerBackButton,
        ),
      }}
    />
  );
}

/** What stands in place of the steps: still loading, or nothing to book. */
function NotYet({ reads }: { reads: readonly QueryState<unknown>[] }) {
  const { t } = useI18n();
  const failed = reads.find(({ isError, data }) => isError && data === undefined);
  return (
    <Screen>
      {reads.some(({ isPending }) => isPending) ? (
        <Loading />
      ) : failed ? (
        <ErrorState error={failed.error} onRetry={() => void failed.refetch()} />
      ) : (
        <Empty
          title={t('errors.OFFER_NOT_AVAILABLE')}
          action={<Button variant="secondary" title={t('common.back')} onPress={() => goBack()} />}
        />
      )}
    </Screen>
  );
}

function SignInFirst() {
  const { t } = useI18n();
  const router = useRouter();
  return (
    <Screen>
      <Empty
        icon="lock-closed-outline"
        title={t('auth.required')}
        body={t('auth.requiredBody')}
        action={
          <>
            <Button
              title={t('auth.signIn')}
              onPress={() => router.push('/(auth)/sign-in?selection=1')}
            />
            <Button
              variant="secondary"
              title={t('auth.signUp')}
              onPress={() => router.push('/(auth)/sign-up')}
            />
          </>
        }
      />
    </Screen>
  );
}
