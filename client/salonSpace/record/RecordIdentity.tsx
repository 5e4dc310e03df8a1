import { StyleSheet, View } from 'react-native';

import type { SalonClientRecord } from '@/core/api/records';
import { brand } from '@/core/domain/brand';
import { dateFormatter } from '@/core/domain/formatters';
import { CLIENT_COLORS, clientInitials } from '@/core/domain/salonConstants';
import { radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { setApart } from '@/core/i18n/setApart';
import { Card, T } from '@/shell/ui';

const LONG_DATE = { dateStyle: 'long', timeZone: brand.timezone } as const;

export function RecordIdentity({ client }: { client: SalonClientRecord }) {
  const { locale } = useI18n();
  const { name, client_number, color, tags, preferred_member_name, last_visit, note } = client;
  const habits = [...tags, preferred_member_name].filter(Boolean).join(' · ');
  return (
    <Card>
      <View style={styles.row}>
        <View aria-hidden style={[styles.initials, { borderColor: colorOf(color) }]}>
          <T variant="heading" maxFontSizeMultiplier={1}>
            {clientInitials(name)}
          </T>
        </View>
        <View style={styles.texts}>
          <T variant="title" role="heading">{`${setApart(name, locale)} · #${client_number}`}</T>
          {habits ? <T color="textMuted">{habits}</T> : null}
          {last_visit && (
            <T variant="small" color="textMuted">
              {dateFormatter(locale, LONG_DATE).format(new Date(last_visit))}
            </T>
          )}
        </View>
      </View>
      {note ? <T>{note}</T> : null}
    </Card>
  );
}

const colorOf = (name: string): string =>
  CLIENT_COLORS[name as keyof typeof CLIENT_COLORS] ?? CLIENT_COLORS.plum;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  initials: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: radius.lg,
  },
  texts: { flex: 1, gap: spacing.xs },
});
