import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { placeQueries } from '@/market/place/placeQueries';
import { useCity } from '@/market/place/useCity';
import { zonesOfCity } from '@/core/domain/cities';
import { spacing } from '@/core/domain/theme';
import type { Zone } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Chip, Query, Spoken, T } from '@/shell/ui';

export interface ZoneChoiceProps {
  zoneId: string;
  onChoose: (zoneId: string) => void;
  error?: string;
}

export function ZoneChoice({ zoneId, onChoose, error }: ZoneChoiceProps) {
  const { t, locale } = useI18n();
  const { open, multi } = useCity();
  const zones = useQuery(placeQueries.zones());

  const groupsOf = (all: Zone[]) =>
    multi
      ? open.map((city) => ({ name: city.names[locale], zones: zonesOfCity(all, city.id) }))
      : [{ name: '', zones: all }];

  return (
    <View style={styles.block}>
      <T variant="caption">{t('v4.quarter')}</T>
      <Query query={zones}>
        {(all) =>
          groupsOf(all).map((group) => (
            <View key={group.name} style={styles.group}>
              {group.name !== '' && (
                <T variant="small" color="textMuted">
                  {group.name}
                </T>
              )}
              <View
                role="radiogroup"
                aria-label={[t('v4.quarter'), group.name].filter(Boolean).join(', ')}
                style={styles.chips}
              >
                {group.zones.map(({ id, name }) => (
                  <Chip
                    key={id}
                    radio
                    label={name}
                    selected={id === zoneId}
                    onPress={() => onChoose(id)}
                  />
                ))}
              </View>
            </View>
          ))
        }
      </Query>
      <Spoken variant="small" color="danger" text={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.sm },
  group: { gap: spacing.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
