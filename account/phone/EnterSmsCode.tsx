import { useState } from 'react';

import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Gap, Input, Notice } from '@/shell/ui';

import type { PhoneVerification } from './usePhoneVerification';
import { VerifyProblem } from './VerifyProblem';
import { cleanSmsCode } from './phoneCodes';

const CODE_LENGTH = 6;

export function EnterSmsCode({ verification }: { verification: PhoneVerification }) {
  const { t } = useI18n();
  const { busy, attemptsLeft, smsSent, sendSms, checkCode, chooseAgain } = verification;
  const [code, setCode] = useState('');
  const canCheck = code.length === CODE_LENGTH && attemptsLeft !== 0 && busy === null;
  const check = () => checkCode(code);
  return (
    <>
      {smsSent && (
        <>
          <Notice
            tone="success"
            icon="checkmark-circle-outline"
            announce
            text={t('phoneVerify.smsSent')}
          />
          <Gap />
        </>
      )}
      {/* No limit of its own: a pasted "123 456" must keep its last digit. */}
      <Input
        label={t('phoneVerify.smsCode')}
        value={code}
        onChangeText={(typed) => setCode(cleanSmsCode(typed))}
        keyboardType="number-pad"
        autoComplete="sms-otp"
        textContentType="oneTimeCode"
        autoFocus
        onSubmitEditing={canCheck ? check : undefined}
      />
      <Button
        title={t('phoneVerify.check')}
        disabled={code.length !== CODE_LENGTH || attemptsLeft === 0}
        loading={busy !== null}
        onPress={check}
      />
      <VerifyProblem verification={verification} />
      <Gap />
      <Button
        variant="outline"
        title={t('phoneVerify.resend')}
        disabled={busy !== null}
        onPress={sendSms}
      />
      <Gap />
      <Button variant="outline" title={t('phoneVerify.otherWay')} onPress={chooseAgain} />
    </>
  );
}
