import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const proMoney = defineTexts({
  onHold: { fr: 'En litige', ar: 'في نزاع', en: 'In dispute', es: 'En disputa' },
  onHoldHint: {
    fr: 'Hors chiffre d’affaires : compté dès que le litige est réglé.',
    ar: 'خارج رقم المعاملات: يُحتسب فور تسوية النزاع.',
    en: 'Not in your revenue: counted as soon as the dispute is settled.',
    es: 'Fuera de la facturación: se cuenta en cuanto se resuelva la disputa.',
  },
});
