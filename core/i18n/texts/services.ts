import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const services = defineTexts({
  title: {
    fr: 'Tous les services',
    ar: 'كل الخدمات',
    en: 'All services',
    es: 'Todos los servicios',
  },
});
