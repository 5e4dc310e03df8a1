import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Rating } from '@/client/discovery/listings/Rating';
import type { Professional } from '@/core/api/records';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Avatar, Button, Card, Pressable, T, usePressFeedback } from '@/shell/ui';

export interface FavoriteProCardProps {
  professional: Professional;
  isRemoving: boolean;
  onRemove: () => void;
}

export function FavoriteProCard({ professional, isRemoving, onRemove }: FavoriteProCardProps) {
  const { t } = useI18n();
  const router = useRouter();
  const feedback = usePressFeedback();
  const { id, display_name, avatar_path, rating_avg, rating_count } = professional;
  return (
    <Card style={styles.card}>
      <Pressable
        role="button"
        aria-label={display_name}
        onPress={() => router.push({ pathname: '/professional/[id]', params: { id } })}
        style={({ pressed }) => [styles.row, feedback(pressed)]}
      >
        <Avatar name={display_name} size={44} photo={avatar_path} />
        <View style={styles.texts}>
          <T variant="bodyStrong">{display_name}</T>
          <Rating avg={rating_avg} count={rating_count} />
          {professional.salon_address_line1 && (
            <T variant="small" color="textMuted">
              {professional.salon_address_line1}
            </T>
          )}
        </View>
      </Pressable>
      <Button
        variant="danger"
        icon="heart-dislike-outline"
        title={t('favorites.remove')}
        loading={isRemoving}
        onPress={onRemove}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.md },
  row: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  texts: { flex: 1, gap: 2 },
});
