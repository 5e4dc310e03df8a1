import { useRouter } from 'expo-router';
import { View } from 'react-native';

import type { Address } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { addressLabel } from '@/core/i18n/localizedContent';
import { makeStyles } from '@/shell/theme';
import { Badge, Button, Card, Icon, IconTile, Pressable, T, usePressFeedback } from '@/shell/ui';

export interface AddressCardProps {
  address: Address;
  zoneName?: string;
  onMakeDefault: () => void;
  onRemove: () => void;
}

export function AddressCard({ address, zoneName, onMakeDefault, onRemove }: AddressCardProps) {
  const { t } = useI18n();
  const router = useRouter();
  const styles = useStyles();
  const feedback = usePressFeedback();
  const { id, line1, details, is_default } = address;
  const label = addressLabel(address.label, t);
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <IconTile name={is_default ? 'home-outline' : 'location-outline'} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <T variant="bodyStrong" numberOfLines={1} style={styles.label}>
              {label}
            </T>
            {is_default && <Badge tone="success" label={t('address.default')} />}
          </View>
          <T variant="small">{[line1, details].filter(Boolean).join(' · ')}</T>
          {zoneName ? (
            <T variant="small" color="textMuted">
              {zoneName}
            </T>
          ) : null}
        </View>
      </View>
      <View style={styles.actions}>
        <Button
          variant="secondary"
          icon="pencil-outline"
          title={t('common.edit')}
          style={styles.action}
          onPress={() => router.push({ pathname: '/addresses/edit', params: { id } })}
        />
        {!is_default && (
          <Button
            variant="ghost"
            title={t('address.setDefault')}
            style={styles.action}
            onPress={onMakeDefault}
          />
        )}
        <Pressable
          role="button"
          aria-label={`${t('common.delete')} · ${label}`}
          onPress={onRemove}
          style={({ pressed }) => [styles.remove, feedback(pressed)]}
        >
          <Icon name="trash-outline" color="danger" />
        </Pressable>
      </View>
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  card: { gap: spacing.md },
  row: { flexDirection: 'row', gap: spacing.md },
  texts: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  label: { flexShrink: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  action: { flexGrow: 1 },
  remove: {
    width: 54,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.border,
    borderRadius: 17,
  },
}));
