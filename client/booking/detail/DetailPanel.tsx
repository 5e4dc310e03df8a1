import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Notice, T } from '@/shell/ui';

import { useBookingDetail } from './BookingDetailContext';

export interface DetailPanelProps {
  title: string;
  /** What there is to fill in. */
  children: ReactNode;
  /** The button that sends it, below what went wrong the last time. */
  send: ReactNode;
}

// Without it a browser could not move the reader's focus to the title. Phones don't know it.
const focusable: object = { tabIndex: -1, style: { outlineWidth: 0 } };

/** The frame of whatever opens at the end of the detail. */
export function DetailPanel({ title, children, send }: DetailPanelProps) {
  const { t } = useI18n();
  const { panelHeading, showPanel, closePanel } = useBookingDetail();
  return (
    <View onLayout={showPanel} style={styles.place}>
      <Card style={styles.card}>
        <T ref={panelHeading} variant="heading" role="heading" {...focusable}>
          {title}
        </T>
        {children}
        <DetailError />
        {send}
        <Button variant="ghost" title={t('common.close')} onPress={closePanel} />
      </Card>
    </View>
  );
}

/** What went wrong, for the panel or card that shows it in place of the screen. */
export function DetailError() {
  const { errorText } = useBookingDetail();
  return errorText ? <Notice tone="danger" text={errorText} /> : null;
}

const styles = StyleSheet.create({
  place: { marginTop: spacing.lg },
  card: { gap: spacing.md },
});
