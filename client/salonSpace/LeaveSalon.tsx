import { useMutation, useQueryClient } from '@tanstack/react-query';

import { SALON_MEMBERSHIPS_KEY } from '@/account';
import { api } from '@/core/api/backend';
import { toApiError } from '@/core/domain/errors';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, confirm, Gap, Notice, useErrorMessage } from '@/shell/ui';

import { salonSpaceText } from './salonSpaceText';

export interface LeaveSalonProps {
  memberId: string;
  onLeft: () => void;
}

export function LeaveSalon({ memberId, onLeft }: LeaveSalonProps) {
  const { locale } = useI18n();
  const text = salonSpaceText(locale);
  const errorMessage = useErrorMessage();
  const queryClient = useQueryClient();
  // The common text tells the salon's manager what to do.
  const failureText = (failure: unknown) =>
    toApiError(failure).code === 'TEAM_MEMBER_BUSY' ? text.busy : errorMessage(failure);
  const leave = useMutation({
    meta: { about: () => text.leave, failureText },
    mutationFn: () => api.salon.leave(memberId),
    onSuccess: onLeft,
    onSettled: () => queryClient.invalidateQueries({ queryKey: SALON_MEMBERSHIPS_KEY }),
  });
  const ask = async () => {
    const buttons = { ok: text.leaveOk, cancel: text.cancel };
    if (await confirm(text.leaveTitle, text.leaveMessage, buttons)) leave.mutate();
  };
  return (
    <>
      <Button
        variant="danger"
        icon="exit-outline"
        title={text.leave}
        loading={leave.isPending}
        onPress={() => void ask()}
      />
      {leave.isError && (
        <>
          <Gap />
          <Notice tone="danger" text={failureText(leave.error)} />
        </>
      )}
    </>
  );
}
