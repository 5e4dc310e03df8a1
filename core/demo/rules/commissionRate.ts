/*
 * Finds the commission rate for a service among the active rules of its tier.
 */
import type { Service } from '@/core/domain/types';
import type { DemoTables } from '../store/DemoTables';
import { fail } from '../store/fail';

/** In basis points; none while commissions are off. */
export function commissionRate(
  store: DemoTables,
  service: Pick<Service, 'tier' | 'category_id'>,
): number {
  if (!store.commissionsEnabled()) return 0;
  const rules = store.commissionRules.filter((r) => r.is_active && r.tier === service.tier);
  // A rule for the service's own category wins over the general one without a category; with
  // neither, the call fails.
  const rule =
    rules.find((r) => r.category_id === service.category_id) ??
    rules.find((r) => r.category_id === null) ??
    fail('COMMISSION_RULE_MISSING');
  return rule.rate_bps;
}
