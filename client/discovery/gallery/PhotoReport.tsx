import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { useAuth } from '@/account/session';
import { api } from '@/core/api/backend';
import type { GalleryPhoto } from '@/core/api/records';
import { minTouchTarget, radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Button, Chip, Notice, Pressable, T, useErrorMessage } from '@/shell/ui';

const GALLERY_REPORT_REASONS = [
  'reportCopied',
  'reportShocking',
  'reportContact',
  'reportPrivacy',
] as const;

type ReportReason = (typeof GALLERY_REPORT_REASONS)[number];

export interface PhotoReportProps {
  photo: GalleryPhoto;
  isReported: boolean;
  onReported: () => void;
}

/** Lets whoever is signed in tell the moderators about another person's photo. */
export function PhotoReport({ photo, isReported, onReported }: PhotoReportProps) {
  const { t } = useI18n();
  const { profile } = useAuth();
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);

  if (isReported) return <Notice tone="success" announce text={t('gallery.reported')} />;
  if (!profile || profile.id === photo.professional_id) return null;
  if (isOpen) {
    return <ReportBox photo={photo} onReported={onReported} onCancel={() => setOpen(false)} />;
  }
  return (
    <Pressable role="button" onPress={() => setOpen(true)} style={styles.link}>
      <T variant="small" style={styles.linkText}>
        {t('gallery.report')}
      </T>
    </Pressable>
  );
}

interface ReportBoxProps extends Pick<PhotoReportProps, 'photo' | 'onReported'> {
  onCancel: () => void;
}

function ReportBox({ photo, onReported, onCancel }: ReportBoxProps) {
  const { t } = useI18n();
  const styles = useStyles();
  const errorMessage = useErrorMessage();
  const [reason, setReason] = useState<ReportReason | null>(null);
  const report = useMutation({
    meta: { about: 'gallery.report' },
    mutationFn: (text: string) => api.customer.reportGalleryPhoto(photo.id, text),
    onSuccess: onReported,
  });
  return (
    <View style={styles.box}>
      <T variant="bodyStrong" role="heading">
        {t('gallery.reportTitle')}
      </T>
      <View role="radiogroup" aria-label={t('gallery.reportTitle')} style={styles.reasons}>
        {GALLERY_REPORT_REASONS.map((choice) => (
          <Chip
            key={choice}
            radio
            label={t(`gallery.${choice}`)}
            selected={choice === reason}
            onPress={() => setReason(choice)}
          />
        ))}
      </View>
      <Button
        title={t('gallery.reportSend')}
        loading={report.isPending}
        disabled={reason === null}
        disabledReason
        onPress={() => reason && report.mutate(t(`gallery.${reason}`))}
      />
      <Button variant="danger" title={t('common.cancel')} onPress={onCancel} />
      {report.isError && <Notice tone="danger" text={errorMessage(report.error)} />}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  link: { alignSelf: 'flex-start', minHeight: minTouchTarget, justifyContent: 'center' },
  linkText: { color: '#FFFFFF', textDecorationLine: 'underline' },
  box: {
    gap: spacing.sm,
    padding: spacing.lg,
    borderRadius: radius.xl,
    backgroundColor: colors.surface,
  },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
}));
