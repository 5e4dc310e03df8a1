import { useMutation, useQueryClient } from '@tanstack/react-query';

import { SALON_MEMBERSHIPS_KEY } from '@/account';
import { api } from '@/core/api/backend';
import type { JoinAnswer } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Gap, Input, Notice, useErrorMessage } from '@/shell/ui';

import { isInviteCode } from './invitation';
import { salonSpaceText } from './salonSpaceText';
import type { Invitation } from './useInvitation';

/** Asks to join a team. The salon's manager decides. */
export function JoinSalon({ invitation }: { invitation: Invitation }) {
  const { locale } = useI18n();
  const text = salonSpaceText(locale);
  const errorMessage = useErrorMessage();
  const queryClient = useQueryClient();
  const join = useMutation({
    meta: { about: () => text.join },
    mutationFn: (code: string) => api.salon.join(code),
    onSuccess: ({ status, error }) => {
      if (status) invitation.type('');
      // It would lead here from every sign-in; one tried too often may still be good.
      else if (error !== 'RATE_LIMITED') invitation.forget();
      return status && queryClient.invalidateQueries({ queryKey: SALON_MEMBERSHIPS_KEY });
    },
  });
  const problem = join.isError ? errorMessage(join.error) : join.data && meaning(join.data, text);

  return (
    <>
      <Card>
        <Input
          label={text.code}
          value={invitation.code}
          onChangeText={(typed) => {
            join.reset();
            invitation.type(typed);
          }}
          autoCapitalize="characters"
          autoCorrect={false}
          autoComplete="off"
          editable={!join.isPending}
        />
        <Button
          title={text.join}
          loading={join.isPending}
          disabled={!isInviteCode(invitation.code)}
          onPress={() => join.mutate(invitation.code)}
        />
        {problem && (
          <Notice tone={join.data?.status === 'approved' ? 'info' : 'danger'} text={problem} />
        )}
      </Card>
      <Gap size="lg" />
    </>
  );
}

/** Null for a request that now waits: the list of salons shows it. */
function meaning(
  { status, error }: JoinAnswer,
  text: ReturnType<typeof salonSpaceText>,
): string | null {
  if (status) return status === 'pending' ? null : text[status];
  return error === 'RATE_LIMITED' ? text.tooMany : text.invalid;
}
