import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const inbox = defineTexts({
  title: { fr: 'Messages', ar: 'الرسائل', en: 'Messages', es: 'Mensajes' },
  empty: { fr: 'Aucun message', ar: 'لا توجد رسائل', en: 'No messages', es: 'No hay mensajes' },
  emptyBody: {
    fr: 'Vos échanges avec les salons et les professionnels apparaîtront ici.',
    ar: 'ستظهر هنا محادثاتك مع الصالونات والمهنيين.',
    en: 'Your conversations with salons and professionals will appear here.',
    es: 'Aquí aparecerán sus conversaciones con los salones y los profesionales.',
  },
  guest: {
    fr: 'Connectez-vous pour voir vos messages.',
    ar: 'سجّل الدخول لرؤية رسائلك.',
    en: 'Sign in to see your messages.',
    es: 'Inicie sesión para ver sus mensajes.',
  },
  you: { fr: 'Vous : ', ar: 'أنت: ', en: 'You: ', es: 'Usted: ' },
  proEmptyBody: {
    fr: 'Vos échanges avec vos clients apparaîtront ici.',
    ar: 'ستظهر هنا محادثاتك مع زبنائك.',
    en: 'Your conversations with your clients will appear here.',
    es: 'Aquí aparecerán sus conversaciones con sus clientes.',
  },
});
