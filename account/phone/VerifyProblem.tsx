import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Gap, Notice } from '@/shell/ui';

import type { PhoneVerification } from './usePhoneVerification';

/** What went wrong, with the other way where that helps. */
export function VerifyProblem({ verification }: { verification: PhoneVerification }) {
  const { t } = useI18n();
  const { problem, step, busy, startWhatsapp } = verification;
  if (!problem) return null;
  return (
    <>
      <Gap />
      <Notice tone="danger" icon="alert-circle-outline" text={problem.text} />
      {problem.offerWhatsapp && step.kind !== 'whatsapp' && (
        <>
          <Gap />
          <Button
            variant="outline"
            icon="logo-whatsapp"
            title={t('phoneVerify.whatsapp')}
            loading={busy !== null}
            onPress={startWhatsapp}
          />
        </>
      )}
    </>
  );
}
