import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const grid = defineTexts({
  short: {
    coaching: { fr: 'Coaching', ar: 'تدريب', en: 'Coaching', es: 'Entrenador' },
    menage: { fr: 'Ménage', ar: 'تنظيف', en: 'Cleaning', es: 'Limpieza' },
    plomberie: { fr: 'Plomberie', ar: 'سباكة', en: 'Plumbing', es: 'Fontanería' },
    electricite: { fr: 'Électricité', ar: 'كهرباء', en: 'Electrical', es: 'Electricidad' },
    barber: { fr: 'Barber', ar: 'حلاقة', en: 'Barber', es: 'Barbero' },
    onglerie: { fr: 'Ongles', ar: 'أظافر', en: 'Nails', es: 'Uñas' },
    'beaute-femmes': {
      fr: 'Beauté femmes',
      ar: 'تجميل النساء',
      en: 'Women’s beauty',
      es: 'Belleza mujer',
    },
    bricolage: { fr: 'Bricolage', ar: 'أعمال يدوية', en: 'Handyman', es: 'Bricolaje' },
    'lavage-auto': { fr: 'Lavage auto', ar: 'غسل السيارات', en: 'Car wash', es: 'Lavado de coche' },
    'clim-electromenager': { fr: 'Climatisation', ar: 'تكييف', en: 'Air con', es: 'Climatización' },
    jardinage: { fr: 'Jardinage', ar: 'بستنة', en: 'Gardening', es: 'Jardinería' },
  },
  allServices: {
    fr: 'Tous les services',
    ar: 'كل الخدمات',
    en: 'All services',
    es: 'Todos los servicios',
  },
  categories: { fr: 'Catégories', ar: 'الفئات', en: 'Categories', es: 'Categorías' },
  count: { fr: '{n} prestations', ar: 'عدد الخدمات: {n}', en: '{n} services', es: '{n} servicios' },
  countOne: { fr: '1 prestation', ar: 'خدمة واحدة', en: '1 service', es: '1 servicio' },
  hintHome: {
    fr: 'Touchez une prestation pour voir les professionnels qui la proposent.',
    ar: 'اضغط على خدمة لرؤية المهنيين الذين يقدمونها.',
    en: 'Tap a service to see the professionals who offer it.',
    es: 'Toque un servicio para ver los profesionales que lo ofrecen.',
  },
  hintSalon: {
    fr: 'Touchez une prestation pour voir les établissements qui la proposent, avec leurs propres prix.',
    ar: 'اضغط على خدمة لرؤية المؤسسات التي تقدمها، بأسعارها الخاصة.',
    en: 'Tap a service to see the venues that offer it, with their own prices.',
    es: 'Toque un servicio para ver los establecimientos que lo ofrecen, con sus propios precios.',
  },
});
