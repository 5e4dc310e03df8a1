import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Card } from '@/shell/ui';

import { useBookingDetail } from './BookingDetailContext';

/** A card of its own; within a list, where the whole booking is one card already, a plain part of it. */
export function DetailCard({ children }: { children: ReactNode }) {
  const { embedded } = useBookingDetail();
  return embedded ? (
    <View style={styles.facts}>{children}</View>
  ) : (
    <Card style={styles.facts}>{children}</Card>
  );
}

const styles = StyleSheet.create({ facts: { gap: spacing.md } });
