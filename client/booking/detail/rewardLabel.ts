import type { FeatureTexts } from '@/core/domain/types';

export const rewardLabel: FeatureTexts<string> = {
  fr: 'Récompense fidélité',
  ar: 'مكافأة الوفاء',
  en: 'Loyalty reward',
  es: 'Recompensa de fidelidad',
};
