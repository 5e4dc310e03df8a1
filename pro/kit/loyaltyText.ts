import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/pro/texts';

const tables = textTables({
  action: {
    fr: 'Utiliser la récompense fidélité',
    ar: 'استعمال مكافأة الوفاء',
    en: 'Use the loyalty reward',
    es: 'Usar recompensa de fidelidad',
  },
  reduced: { fr: 'réduction', ar: 'تخفيض', en: 'discount', es: 'descuento' },
  help: {
    fr: (reward?: string | null) =>
      (reward ? `Récompense du client : ${reward}. ` : '') +
      'Elle est enregistrée sur ce rendez-vous et le montant encaissé change.',
    ar: (reward?: string | null) =>
      (reward ? `مكافأة الزبون: ${reward}. ` : '') + 'تُسجل على هذا الموعد ويتغير المبلغ المستلم.',
    en: (reward?: string | null) =>
      (reward ? `The client’s reward: ${reward}. ` : '') +
      'It is saved on this appointment, and the amount collected changes.',
    es: (reward?: string | null) =>
      (reward ? `Recompensa del cliente: ${reward}. ` : '') +
      'Se registra en esta cita y el importe cobrado cambia.',
  },
  free: { fr: 'offerte', ar: 'مجانًا', en: 'free', es: 'gratis' },
  freeChoice: { fr: 'Offerte', ar: 'مجانًا', en: 'Free', es: 'Gratis' },
  discountChoice: {
    fr: 'Réduction de X DH',
    ar: 'تخفيض بقيمة X درهم',
    en: 'Discount of X DH',
    es: 'Descuento de X DH',
  },
  amountLabel: {
    fr: (max: string) => `Montant de la réduction en DH (jusqu’à ${max})`,
    ar: (max: string) => `مبلغ التخفيض بالدرهم (إلى غاية ${max})`,
    en: (max: string) => `Amount of the discount in DH (up to ${max})`,
    es: (max: string) => `Importe del descuento en DH (hasta ${max})`,
  },
  amountBad: {
    fr: 'Indiquez un montant en DH, plus petit que le prix.',
    ar: 'أدخل مبلغًا بالدرهم أقل من الثمن.',
    en: 'Enter an amount in DH, lower than the price.',
    es: 'Indique un importe en DH, inferior al precio.',
  },
  apply: {
    fr: 'Utiliser la récompense',
    ar: 'استعمال المكافأة',
    en: 'Use the reward',
    es: 'Usar la recompensa',
  },
  remove: {
    fr: 'Retirer la récompense',
    ar: 'إلغاء المكافأة',
    en: 'Remove the reward',
    es: 'Quitar la recompensa',
  },
  removeAsk: {
    fr: 'Retirer la récompense de ce rendez-vous ?',
    ar: 'هل تريد إلغاء مكافأة هذا الموعد؟',
    en: 'Remove the reward from this appointment?',
    es: '¿Quitar la recompensa de esta cita?',
  },
  reward: {
    fr: (given: string) => `Fidélité : ${given}`,
    ar: (given: string) => `الوفاء: ${given}`,
    en: (given: string) => `Loyalty: ${given}`,
    es: (given: string) => `Fidelidad: ${given}`,
  },
  initial: { fr: 'Prix initial', ar: 'الثمن الأصلي', en: 'Initial price', es: 'Precio inicial' },
  collected: { fr: 'Encaissé', ar: 'المبلغ المستلم', en: 'Collected', es: 'Cobrado' },
  applied: {
    fr: 'Récompense enregistrée sur ce rendez-vous.',
    ar: 'سُجلت المكافأة على هذا الموعد.',
    en: 'Reward saved on this appointment.',
    es: 'Recompensa registrada en esta cita.',
  },
  removed: {
    fr: 'Récompense retirée.',
    ar: 'أُلغيت المكافأة.',
    en: 'Reward removed.',
    es: 'Recompensa retirada.',
  },
  saleChip: {
    fr: 'Récompense fidélité',
    ar: 'مكافأة الوفاء',
    en: 'Loyalty reward',
    es: 'Recompensa de fidelidad',
  },
  saleHelp: {
    fr: 'Prestation offerte ou réduite au titre de la fidélité : 0 DH est alors accepté.',
    ar: 'خدمة مجانية أو مخفضة ضمن برنامج الوفاء: يُقبل حينها مبلغ 0 درهم.',
    en: 'Service given free or at a lower price as a loyalty reward: 0 DH is then accepted.',
    es: 'Servicio gratis o rebajado por fidelidad: en ese caso se aceptan 0 DH.',
  },
  stat: {
    fr: 'Récompenses fidélité',
    ar: 'مكافآت الوفاء',
    en: 'Loyalty rewards',
    es: 'Recompensas de fidelidad',
  },
  statHint: {
    fr: (amount: string) => `${amount} offerts`,
    ar: (amount: string) => `${amount} ممنوحة`,
    en: (amount: string) => `${amount} given`,
    es: (amount: string) => `${amount} regalados`,
  },
});

export type LoyaltyTexts = (typeof tables)['fr'];

/** French for an unknown language; the same object each time. */
export const loyaltyText = (locale = 'fr'): LoyaltyTexts => textsFor(tables, locale);
