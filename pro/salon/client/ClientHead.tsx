import { StyleSheet, View } from 'react-native';

import type { ProClientDetail } from '@/core/api/records';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import { ProfileMenu } from '@/messaging';
import { useLang } from '@/pro/kit';
import { Badge, Icon, Pressable, T } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

import { clientsText } from '../clients/clientsText';

export interface ClientHeadProps {
  client: ProClientDetail;
  onLeave: () => void;
}

/** The way back to the book, and who this is. */
export function ClientHead({ client, onLeave }: ClientHeadProps) {
  const { lang, rtl } = useLang();
  const tx = clientsText(lang);
  return (
    <View style={styles.head}>
      <Pressable role="link" onPress={onLeave} style={styles.back}>
        <Icon name={forwardChevron(!rtl)} size={18} color="accent" />
        <T variant="bodyStrong" color="accent">
          {tx.back}
        </T>
      </Pressable>
      <View style={styles.line}>
        <T variant="display" role="heading" style={styles.name}>
          {client.name}
        </T>
        {client.from_kavo && (
          <ProfileMenu target={{ kind: 'client', id: client.id }} name={client.name} />
        )}
      </View>
      <Badge
        tone={client.from_kavo ? 'info' : 'neutral'}
        label={client.from_kavo ? tx.kavo : tx.outside}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-start', gap: spacing.sm, marginBottom: spacing.lg },
  back: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
  },
  line: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { flex: 1 },
});
