import type { ServiceTier } from '@/core/domain/types';

export type SettingValue = number | boolean | string;

/** Public settings reach every app as one map from key to value. */
export type PublicSettings = Record<string, SettingValue>;

export interface AppSetting {
  key: string;
  value: SettingValue;
  description: string;
  is_public: boolean;
  updated_at: string;
}

export interface CommissionRule {
  id: string;
  tier: ServiceTier;
  /** Null: the tier's default. */
  category_id: string | null;
  rate_bps: number;
  is_active: boolean;
  created_at: string;
}

export interface Promotion {
  id: string;
  /** In upper case; clients type it in any. */
  code: string;
  description: string;
  discount_type: 'percent' | 'fixed';
  /** Percent points or centimes. */
  discount_value: number;
  max_discount_cents: number | null;
  min_order_cents: number;
  tier: ServiceTier | null;
  starts_at: string;
  ends_at: string | null;
  max_redemptions: number | null;
  is_active: boolean;
  created_at: string;
}
