import type { Service } from '@/core/domain/types';

/** Nobody can order less than the minimum quantity, so its price is the one to show. */
export const orderQuantity = ({
  pricing_type,
  min_quantity,
}: Pick<Service, 'pricing_type' | 'min_quantity'>): number =>
  pricing_type === 'per_unit' ? Math.max(1, min_quantity) : 1;
