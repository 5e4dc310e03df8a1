import { textTables } from '@/core/i18n/textTables';

export const helpText = textTables({
  eyebrow: { fr: 'À VOS CÔTÉS', ar: 'إلى جانبك', en: 'HERE FOR YOU', es: 'A SU LADO' },
  title: {
    fr: 'Comment vous aider ?',
    ar: 'كيف نساعدك؟',
    en: 'How can we help?',
    es: '¿Cómo podemos ayudarle?',
  },
  body: {
    fr: 'Les bons repères, au bon moment.',
    ar: 'المعلومة المناسبة في الوقت المناسب.',
    en: 'The right answer at the right time.',
    es: 'La información justa, en el momento justo.',
  },
  search: {
    fr: 'Rechercher dans les guides',
    ar: 'البحث في الأدلة',
    en: 'Search help guides',
    es: 'Buscar en las guías',
  },
  all: { fr: 'Tous', ar: 'الكل', en: 'All', es: 'Todas' },
  client: { fr: 'Client', ar: 'زبون', en: 'Customer', es: 'Cliente' },
  pro: { fr: 'Professionnel', ar: 'مهني', en: 'Professional', es: 'Profesional' },
  empty: {
    fr: 'Aucun guide trouvé',
    ar: 'لا يوجد دليل مطابق',
    en: 'No guide found',
    es: 'No se ha encontrado ninguna guía',
  },
  retry: {
    fr: 'Essayez un autre mot, ou contactez-nous ci-dessous.',
    ar: 'جرّب كلمة أخرى أو تواصل معنا أدناه.',
    en: 'Try another keyword or contact us below.',
    es: 'Pruebe con otra palabra o contáctenos más abajo.',
  },
  site: {
    fr: "Site d'assistance",
    ar: 'موقع المساعدة',
    en: 'Support website',
    es: 'Sitio de soporte',
  },
});
