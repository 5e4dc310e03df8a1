import { View } from 'react-native';

import type { AlertChannels } from '@/core/domain/phoneVerification';
import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Button, Icon, T } from '@/shell/ui';

import type { MoreTexts } from './moreText';

export interface AlertCardProps {
  m: MoreTexts;
  channels: AlertChannels;
  onActivate: () => void;
  busy: boolean;
  variant?: 'primary' | 'secondary';
}

/** The ways in which the professional will hear of a request. */
export function AlertCard({ m, channels, onActivate, busy, variant = 'primary' }: AlertCardProps) {
  const styles = useStyles();
  const rows = [
    [m.alertApp, channels.app],
    [m.alertWeb, channels.web],
    [m.alertEmail, channels.email],
  ] as const;
  return (
    <View style={styles.card}>
      <T variant="bodyStrong" role="heading">
        {m.alertTitle}
      </T>
      <T color="textMuted">{m.alertBody}</T>
      {rows.map(([label, isOn]) => (
        <View key={label} accessible style={styles.row}>
          <Icon
            name={isOn ? 'checkmark-circle' : 'close-circle-outline'}
            color={isOn ? 'accent' : 'textMuted'}
          />
          <T style={styles.text}>
            {label} : <T color={isOn ? 'accent' : 'textMuted'}>{isOn ? m.on : m.off}</T>
          </T>
        </View>
      ))}
      {!channels.app && (
        <>
          <T variant="small" color="textMuted">
            {m.inApp}
          </T>
          <Button
            variant={variant}
            icon="notifications-outline"
            title={m.activate}
            loading={busy}
            onPress={onActivate}
          />
        </>
      )}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  card: { gap: spacing.sm, marginVertical: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { flex: 1 },
}));
