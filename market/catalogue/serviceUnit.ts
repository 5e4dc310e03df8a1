import type { Service } from '@/core/domain/types';

/** What the price counts; null for a price that covers the whole service, whatever its label. */
export const serviceUnit = (
  service: Pick<Service, 'pricing_type' | 'unit_label'>,
): string | null => (service.pricing_type === 'per_unit' ? service.unit_label : null);
