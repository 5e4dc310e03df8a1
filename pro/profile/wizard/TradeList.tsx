import type { ProfessionalKind, Service } from '@/core/domain/types';
import { unitName } from '@/core/i18n/localizedContent';
import { Disclosure, usePro, type PriceCatalog } from '@/pro/kit';
import { T, TickRow } from '@/shell/ui';

import { fitsKind } from './planAbout';
import type { StepProps } from './StepProps';

export interface TradeListProps extends Pick<StepProps, 't' | 'm'> {
  catalog: PriceCatalog;
  kind: ProfessionalKind;
  selected: ReadonlySet<string>;
  onChange: (selected: ReadonlySet<string>) => void;
}

/** The services of each trade, to tick. */
export function TradeList({ catalog, kind, selected, onChange, t, m }: TradeListProps) {
  const toggle = (id: string) => {
    const next = new Set(selected);
    if (!next.delete(id)) next.add(id);
    onChange(next);
  };
  return catalog.categories.map((category) => {
    const shown = catalog.services.filter(
      (service) => service.category_id === category.id && fitsKind(service, kind),
    );
    if (shown.length === 0) return null;
    return (
      <Disclosure
        key={category.id}
        title={category.name}
        subtitle={m.open}
        initiallyOpen={shown.some(({ id }) => selected.has(id))}
      >
        {shown.map((service) => (
          <ServiceTick
            key={service.id}
            service={service}
            isTicked={selected.has(service.id)}
            onPress={() => toggle(service.id)}
            t={t}
          />
        ))}
      </Disclosure>
    );
  });
}

interface ServiceTickProps extends Pick<StepProps, 't'> {
  service: Service;
  isTicked: boolean;
  onPress: () => void;
}

function ServiceTick({ service, isTicked, onPress, t }: ServiceTickProps) {
  const { money, locale } = usePro();
  const { min_price_cents: min, max_price_cents: max, unit_label } = service;
  const unit = unit_label ? ` / ${unitName(unit_label, locale)}` : '';
  const price = money(service.base_price_cents) + unit;
  const priceLine = min === max ? t.net(price) : t.from(price, money(min), money(max));
  return (
    <TickRow label={`${service.name}, ${priceLine}`} ticked={isTicked} onPress={onPress}>
      <T variant="bodyStrong">{service.name}</T>
      <T variant="small" color="textMuted">
        {priceLine}
      </T>
    </TickRow>
  );
}
