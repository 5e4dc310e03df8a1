import { Loading } from '@/shell/ui';

import { ChooseWay } from './ChooseWay';
import { EnterSmsCode } from './EnterSmsCode';
import { SendWhatsappMessage } from './SendWhatsappMessage';
import { usePhoneVerification } from './usePhoneVerification';
import { Verified } from './Verified';

export function PhoneVerifySteps() {
  const verification = usePhoneVerification();
  const { step, status } = verification;

  if (step.kind === 'choose' && status.isLoading) return <Loading />;
  if (step.kind === 'verified' || (step.kind === 'choose' && status.data?.verified)) {
    return <Verified />;
  }
  if (step.kind === 'whatsapp') {
    return <SendWhatsappMessage verification={verification} message={step} />;
  }
  return step.kind === 'sms' ? (
    // Keyed: a new SMS brings a new code.
    <EnterSmsCode key={step.sentAt} verification={verification} />
  ) : (
    <ChooseWay verification={verification} />
  );
}
