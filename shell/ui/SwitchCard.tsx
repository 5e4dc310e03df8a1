import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';

import { useAccountCardStyles } from './accountCardStyles';
import { Button } from './Button';
import { Eyebrow } from './Eyebrow';
import type { IconName } from './Glyph';

export interface SwitchCardProps {
  title: string;
  icon: IconName;
  onPress: () => void;
  loading?: boolean;
  children?: ReactNode;
}

/** Offers the move between the client's and the professional's space. */
export function SwitchCard({ title, icon, onPress, loading, children }: SwitchCardProps) {
  const styles = useAccountCardStyles();
  const { t } = useI18n();
  return (
    <View style={styles.card}>
      <Eyebrow text={t('v4.twoSpaces')} />
      <Button variant="secondary" icon={icon} title={title} loading={loading} onPress={onPress} />
      {children}
    </View>
  );
}
