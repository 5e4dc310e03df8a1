import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Gap, goBack, Notice, T } from '@/shell/ui';

export function Verified() {
  const { t } = useI18n();
  return (
    <>
      <T variant="title" role="heading">
        {t('phoneVerify.verifiedTitle')}
      </T>
      <Gap />
      <Notice
        tone="success"
        icon="checkmark-circle-outline"
        announce
        text={t('phoneVerify.verifiedBody')}
      />
      <Gap />
      <Button title={t('common.back')} onPress={() => goBack()} />
    </>
  );
}
