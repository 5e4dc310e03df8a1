import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Gap, Notice, T } from '@/shell/ui';

import type { PhoneVerification } from './usePhoneVerification';
import { VerifyProblem } from './VerifyProblem';

export function ChooseWay({ verification }: { verification: PhoneVerification }) {
  const { t } = useI18n();
  const { busy, startWhatsapp, sendSms } = verification;
  const { whatsapp, sms, sms_available } = verification.status.data ?? {};
  return (
    <>
      <T color="textMuted">{t('phoneVerify.intro')}</T>
      <Gap />
      {whatsapp && (
        <>
          <Button
            variant="outline"
            icon="logo-whatsapp"
            title={t('phoneVerify.whatsapp')}
            disabled={busy !== null}
            loading={busy === 'whatsapp'}
            onPress={startWhatsapp}
          />
          <T variant="small" color="textMuted">
            {t('phoneVerify.whatsappHint')}
          </T>
          <Gap />
        </>
      )}
      {sms_available && (
        <>
          <Button
            variant="outline"
            icon="chatbubble-outline"
            title={t('phoneVerify.sms')}
            disabled={busy !== null}
            loading={busy === 'sms'}
            onPress={sendSms}
          />
          <T variant="small" color="textMuted">
            {t('phoneVerify.smsHint')}
          </T>
        </>
      )}
      {sms && !sms_available && whatsapp && (
        <T variant="small" color="textMuted">
          {t('phoneVerify.smsUnavailable')}
        </T>
      )}
      {!whatsapp && !sms_available && (
        <Notice tone="neutral" text={t('errors.PHONE_VERIFICATION_OFF')} />
      )}
      <VerifyProblem verification={verification} />
    </>
  );
}
