import { Fragment } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { EMERGENCY_NUMBERS } from '@/core/domain/emergencyNumbers';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, Divider, ListItem, Notice, T } from '@/shell/ui';

export function EmergencyNumbers() {
  const { t } = useI18n();
  return (
    <View style={styles.section}>
      <T variant="heading" role="heading">
        {t('safety.emergencyTitle')}
      </T>
      <Notice tone="warning" icon="warning-outline" text={t('safety.emergencyWarn')} />
      <Card style={styles.numbers}>
        {EMERGENCY_NUMBERS.map(({ key, number }, index) => (
          <Fragment key={key}>
            {index > 0 && <Divider />}
            <ListItem
              icon="call-outline"
              title={`${number} · ${t(`safety.${key}`)}`}
              onPress={() => dial(number)}
            />
          </Fragment>
        ))}
      </Card>
      <T variant="caption" color="textMuted">
        {t('safety.source')}
      </T>
    </View>
  );
}

/** A device without a phone has no dialler: the number stays on screen. */
const dial = (number: string) => void Linking.openURL(`tel:${number}`).catch(() => {});

const styles = StyleSheet.create({ section: { gap: spacing.md }, numbers: { gap: 0 } });
