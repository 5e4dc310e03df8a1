import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Disclosure, useLang, useSave } from '@/pro/kit';
import { Notice } from '@/shell/ui';

import { Absence } from './Absence';
import { fidelityText } from './fidelityText';
import { loyaltyQueries } from './loyaltyQueries';
import { Offer } from './Offer';

/** Ways to bring clients back; nothing where the server has none. */
export function FidelityTools() {
  const { lang } = useLang();
  const fx = fidelityText(lang);
  const dashboard = useQuery(loyaltyQueries.dashboard());
  const { run, busy, flash } = useSave<'absence' | 'offer'>();
  if (!dashboard.data) return null;
  return (
    <View style={styles.tools}>
      {flash && <Notice announce tone="success" icon="checkmark-circle" text={flash} />}
      <Disclosure title={fx.absTitle}>
        <Absence run={run} busy={busy === 'absence'} />
      </Disclosure>
      <Disclosure title={fx.offerTitle}>
        <Offer run={run} busy={busy === 'offer'} />
      </Disclosure>
    </View>
  );
}

const styles = StyleSheet.create({ tools: { gap: spacing.md } });
