import { Stack, useRouter } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Screen, Section, T } from '@/shell/ui';

import { EmergencyNumbers } from './EmergencyNumbers';

export interface BookingHelpScreenProps {
  id: string;
  /** The booking's reference. */
  reference?: string;
  /** False once it is too late to report a problem. */
  canReport: boolean;
}

/** Who can help: the emergency services first, then the team. */
export function BookingHelpScreen({ id, reference, canReport }: BookingHelpScreenProps) {
  const { t } = useI18n();
  const router = useRouter();
  return (
    <Screen>
      <Stack.Screen options={{ title: t('safety.help') }} />
      <EmergencyNumbers />
      {canReport && (
        <Section title={t('safety.report')}>
          <T variant="small" color="textMuted">
            {t('safety.reportSub')}
          </T>
          <Button
            variant="secondary"
            icon="alert-circle-outline"
            title={t('safety.report')}
            onPress={() =>
              router.replace({ pathname: '/booking/[id]', params: { id, signaler: '1' } })
            }
          />
        </Section>
      )}
      <Section title={t('safety.support')}>
        <T variant="small" color="textMuted">
          {t('safety.supportSub')}
        </T>
        <Button
          variant="ghost"
          icon="help-circle-outline"
          title={t('safety.support')}
          onPress={() => router.push({ pathname: '/help', params: { ref: reference || id } })}
        />
      </Section>
    </Screen>
  );
}
