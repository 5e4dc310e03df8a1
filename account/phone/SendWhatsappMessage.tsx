import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Button, Gap, Notice, Spoken, T } from '@/shell/ui';

import { openWhatsapp, type PhoneVerification, type Step } from './usePhoneVerification';
import { useWhatsappMessage } from './useWhatsappMessage';
import { VerifyProblem } from './VerifyProblem';

export interface SendWhatsappMessageProps {
  verification: PhoneVerification;
  message: Extract<Step, { kind: 'whatsapp' }>;
}

export function SendWhatsappMessage({ verification, message }: SendWhatsappMessageProps) {
  const styles = useStyles();
  const { t } = useI18n();
  const { busy, startWhatsapp, chooseAgain, confirmVerified } = verification;
  const { code, link, deadline } = message;
  const isExpired = useWhatsappMessage(deadline, confirmVerified);
  return (
    <>
      <T variant="title" role="heading">
        {t('phoneVerify.waTitle')}
      </T>
      <Gap />
      <View style={styles.card}>
        <T variant="small" color="textMuted">
          {t('phoneVerify.waMessage')}
        </T>
        <T
          variant="display"
          selectable
          center
          aria-label={`KAVO ${code.split('').join(' ')}`}
          style={styles.code}
        >
          {`KAVO ${code}`}
        </T>
      </View>
      <Gap />
      {isExpired ? (
        <>
          <Notice tone="warning" icon="time-outline" announce text={t('phoneVerify.expired')} />
          <Gap />
          <Button
            title={t('phoneVerify.newCode')}
            loading={busy !== null}
            onPress={startWhatsapp}
          />
        </>
      ) : (
        <>
          <Button
            icon="logo-whatsapp"
            title={t('phoneVerify.waOpen')}
            onPress={() => openWhatsapp(link)}
          />
          <Gap />
          <Spoken atOnce color="textMuted" text={t('phoneVerify.waWaiting')} />
          <T variant="small">{t('phoneVerify.waHelp')}</T>
        </>
      )}
      <VerifyProblem verification={verification} />
      <Gap />
      <Button variant="outline" title={t('phoneVerify.otherWay')} onPress={chooseAgain} />
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
  },
  code: { letterSpacing: 2, fontVariant: ['tabular-nums'], writingDirection: 'ltr' },
}));
