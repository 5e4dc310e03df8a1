import { Stack, useRouter } from 'expo-router';
import { useState } from 'react';

import { useAuth } from '@/account/session';
import type { NewBookingParams } from '@/client/bookings/NewBookingParams';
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
} from '@/shell/ui';

import { ReviewStep } from './ReviewStep';
import { TimeStep } from './TimeStep';
import { useAddPhoto } from './useAddPhoto';
import { useBookingRequest, type BookingRequestState } from './useBookingRequest';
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
  const request = useBookingRequest(params);
  // Here, and not in the second step: they outlive a return to the first.
  const sending = useSendRequest(request.change);
  const photos = useAddPhoto(request.change);

  const { isSignedIn, service, offer, draft, inSalon, addressesRead } = request;
  const hasAddresses = inSalon || addressesRead.data !== undefined;
  if (!isSignedIn || !service || !offer || !hasAddresses) return <NotYet request={request} />;
  const known = { ...request, service, offer };
  return (
    <>
      <StepHeader step={draft.step} onBack={() => request.change({ step: 1 })} />
      {draft.step === 1 ? (
        <TimeStep request={known} />
      ) : (
        <ReviewStep request={known} {...sending} {...photos} />
      )}
    </>
  );
}

function StepHeader({ step, onBack }: { step: 1 | 2; onBack: () => void }) {
  const { t } = useI18n();
  const mirrored = useHeaderMirrored();
  useStepBack(step, onBack);

  return (
    <Stack.Screen
      options={{
        title: t(step === 1 ? 'v4.slotsTitle' : 'v4.reviewTitle'),
        headerTitle: ({ children }) => (
          <HeaderTitle title={children} subtitle={t('v4.step', { n: step })} />
        ),
        gestureEnabled: step === 1,
        ...headerSides(
          mirrored,
          step === 1
            ? headerBackButton
            : ({ tintColor }) => <HeaderBack tintColor={tintColor} onPress={onBack} />,
        ),
      }}
    />
  );
}

/** What stands in place of the steps: nobody signed in, still loading, or nothing to book. */
function NotYet({ request }: { request: BookingRequestState }) {
  const { t } = useI18n();
  const { isSignedIn, inSalon, serviceRead, placesRead, addressesRead } = request;
  if (!isSignedIn) return <SignInFirst />;

  const reads = [serviceRead, placesRead, ...(inSalon ? [] : [addressesRead])];
  const failed = reads.find(({ isError, data }) => isError && data === undefined);
  return (
    <Screen>
      <Stack.Screen options={{ title: t('v4.slotsTitle') }} />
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
      <Stack.Screen options={{ title: t('booking.newTitle') }} />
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
