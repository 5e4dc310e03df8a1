import { travelsToClients } from '@/core/domain/professionalKind';
import type { ProfessionalKind } from '@/core/domain/types';
import { Disclosure, Panel, usePro } from '@/pro/kit';
import { layoutText } from '@/pro/texts';
import { T } from '@/shell/ui';

export function PriceRule({ kind }: { kind?: ProfessionalKind | null }) {
  const { tx, locale } = usePro();
  const { priceRuleShort, learnMore } = layoutText(locale);
  return (
    <Panel>
      <T>{priceRuleShort}</T>
      <Disclosure title={learnMore}>
        <T variant="small" color="textMuted">
          {tx.services.rule + (travelsToClients(kind) ? tx.services.ruleTravel : '')}
        </T>
      </Disclosure>
    </Panel>
  );
}
