import { StyleSheet, View } from 'react-native';

import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { spacing, type Palette } from '@/core/domain/theme';
import type { Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, Gap, Icon, Section, T, type IconName } from '@/shell/ui';

const parts = [
  { field: 'includes', icon: 'checkmark-circle-outline', color: 'accent' },
  { field: 'excludes', icon: 'close-circle-outline', color: 'danger' },
  { field: 'supplies', icon: 'construct-outline', color: 'accent' },
] as const satisfies { field: keyof Service; icon: IconName; color: keyof Palette }[];

/** What the service is in detail, and on which conditions. */
export function ServiceTexts({ service }: { service: Service }) {
  const { t } = useI18n();
  const given = parts.filter(({ field }) => service[field]);
  return (
    <>
      <Section title={t('service.description')}>
        <T color="textMuted">{maskContacts(service.description)}</T>
      </Section>
      {given.length > 0 && (
        <>
          <Gap size="lg" />
          <Card style={styles.card}>
            {given.map(({ field, icon, color }) => (
              <View key={field} style={styles.part}>
                <Icon name={icon} color={color} />
                <View style={styles.texts}>
                  <T variant="bodyStrong">{t(`service.${field}`)}</T>
                  <T color="textMuted">{service[field]}</T>
                </View>
              </View>
            ))}
          </Card>
        </>
      )}
      {service.conditions !== '' && (
        <Section title={t('service.conditions')}>
          <T color="textMuted">{service.conditions}</T>
        </Section>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.lg },
  part: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  texts: { flex: 1 },
});
