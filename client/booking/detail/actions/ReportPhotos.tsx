import { StyleSheet, View } from 'react-native';

import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Chip } from '@/shell/ui';

import { MAX_REPORT_PHOTOS, type AddReportPhoto } from './useAddReportPhoto';

interface ReportPhotosProps extends AddReportPhoto {
  isSending: boolean;
}

export function ReportPhotos({ addPhoto, isAdding, isSending }: ReportPhotosProps) {
  const { t } = useI18n();
  const { drafts, editDrafts } = useBookingDetail();
  const { reportPhotos } = drafts;
  const remove = (removed: string) =>
    editDrafts((current) => ({
      reportPhotos: current.reportPhotos.filter((path) => path !== removed),
    }));
  return (
    <>
      {reportPhotos.length > 0 && (
        <View style={styles.chips}>
          {reportPhotos.map((path, index) => (
            <Chip
              key={path}
              selected
              label={`${t('booking.photos')} ${index + 1} ✕`}
              accessibilityLabel={t('booking.removePhoto', { n: String(index + 1) })}
              disabled={isSending}
              onPress={() => remove(path)}
            />
          ))}
        </View>
      )}
      {reportPhotos.length < MAX_REPORT_PHOTOS && (
        <Button
          variant="secondary"
          icon="image-outline"
          title={t('booking.addPhoto')}
          loading={isAdding}
          disabled={isSending}
          onPress={addPhoto}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
});
