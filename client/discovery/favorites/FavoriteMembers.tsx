import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import type { FavoriteMemberCard } from '@/core/api/records';
import { textsFor } from '@/core/domain/featureTexts';
import { spacing } from '@/core/domain/theme';
import type { FeatureTexts } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Grid, T } from '@/shell/ui';

const texts: FeatureTexts<{ title: string; bookAgain: string }> = {
  fr: { title: 'Mes professionnels habituels', bookAgain: 'Reprendre rendez-vous' },
  ar: { title: 'المهنيون المفضلون', bookAgain: 'حجز موعد' },
  en: { title: 'Favorite team members', bookAgain: 'Book again' },
  es: { title: 'Mis profesionales habituales', bookAgain: 'Volver a reservar' },
};

export interface FavoriteMembersProps {
  members: readonly FavoriteMemberCard[];
}

/** The people in salons whom the client goes back to. */
export function FavoriteMembers({ members }: FavoriteMembersProps) {
  const { locale } = useI18n();
  const router = useRouter();
  const { title, bookAgain } = textsFor(texts, locale);
  return (
    <View style={styles.members}>
      <T variant="title" role="heading">
        {title}
      </T>
      <Grid wide>
        {members.map(({ id, name, specialty, salon_id, salon_name }) => {
          const details = [salon_name, specialty].filter(Boolean).join(' · ');
          return (
            <Card key={id}>
              <T variant="bodyStrong">{name}</T>
              {details !== '' && (
                <T variant="small" color="textMuted">
                  {details}
                </T>
              )}
              <Button
                variant="secondary"
                title={bookAgain}
                onPress={() =>
                  router.push({
                    pathname: '/professional/[id]',
                    params: { id: salon_id, mode: 'salon' },
                  })
                }
              />
            </Card>
          );
        })}
      </Grid>
    </View>
  );
}

const styles = StyleSheet.create({ members: { gap: spacing.md } });
