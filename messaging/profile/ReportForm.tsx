import { StyleSheet, View } from 'react-native';

import { PROFILE_REPORT_CATEGORIES } from '@/core/domain/profileReports';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Chip, Input, Notice, T, useErrorMessage } from '@/shell/ui';

import type { ProfileReport } from './useProfileReport';

export interface ReportFormProps {
  report: ProfileReport;
}

export function ReportForm({ report }: ReportFormProps) {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  return (
    <>
      <T variant="heading" role="heading">
        {t('profileMenu.reportTitle')}
      </T>
      <T variant="small" color="textMuted">
        {t('profileMenu.reportBody')}
      </T>
      <T variant="caption" color="textMuted">
        {t('profileMenu.reason')}
      </T>
      <View role="radiogroup" aria-label={t('profileMenu.reason')} style={styles.reasons}>
        {PROFILE_REPORT_CATEGORIES.map((reason) => (
          <Chip
            key={reason}
            radio
            label={t(`profileMenu.${reason}`)}
            selected={reason === report.reason}
            onPress={() => report.setReason(reason)}
          />
        ))}
      </View>
      <Input
        label={t('profileMenu.details')}
        value={report.details}
        onChangeText={report.setDetails}
        maxLength={2000}
        multiline
      />
      {report.error && <Notice tone="danger" text={errorMessage(report.error)} />}
      <Button
        title={t('profileMenu.send')}
        loading={report.isSending}
        disabled={!report.canSend}
        onPress={report.send}
      />
    </>
  );
}

const styles = StyleSheet.create({
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
