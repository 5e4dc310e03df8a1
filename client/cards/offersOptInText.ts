import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const tables = textTables({
  label: {
    fr: (salon: string) => `Recevoir les offres de ${salon}`,
    ar: (salon: string) => `تلقي عروض ${salon}`,
    en: (salon: string) => `Receive offers from ${salon}`,
    es: (salon: string) => `Recibir las ofertas de ${salon}`,
  },
  sentence: {
    fr: 'Le salon pourra vous envoyer ses offres par notification, au plus une par semaine. Vous pouvez décocher à tout moment.',
    ar: 'يمكن للصالون أن يرسل لك عروضه كإشعارات، مرة واحدة في الأسبوع على الأكثر. يمكنك إلغاء التحديد في أي وقت.',
    en: 'The salon may send you its offers as notifications, at most one a week. You can untick at any time.',
    es: 'El salón podrá enviarle sus ofertas como notificaciones, como máximo una por semana. Puede desmarcar la casilla en cualquier momento.',
  },
  sentenceOn: {
    fr: 'Vous recevez les offres de ce salon. Décochez pour les arrêter.',
    ar: 'تتلقى عروض هذا الصالون. ألغِ التحديد لإيقافها.',
    en: 'You receive this salon’s offers. Untick to stop them.',
    es: 'Usted recibe las ofertas de este salón. Desmarque la casilla para dejar de recibirlas.',
  },
  error: {
    fr: 'Le choix n’a pas pu être enregistré. Réessayez.',
    ar: 'تعذّر حفظ اختيارك. حاول مرة أخرى.',
    en: 'Your choice could not be saved. Try again.',
    es: 'No se pudo guardar su elección. Inténtelo de nuevo.',
  },
  notifsLabel: {
    fr: 'Notifications de ma carte',
    ar: 'إشعارات بطاقتي',
    en: 'My card notifications',
    es: 'Notificaciones de mi tarjeta',
  },
  notifsSentence: {
    fr: 'Une notification à chaque visite comptée et quand votre récompense est prête. Ce ne sont pas des offres.',
    ar: 'إشعار عند كل زيارة محتسبة وعندما تصبح مكافأتك جاهزة. هذه ليست عروضًا.',
    en: 'A notification for each counted visit and when your reward is ready. These are not offers.',
    es: 'Una notificación por cada visita contada y cuando su recompensa esté lista. No son ofertas.',
  },
  rewardReady: {
    fr: (reward: string) => `Votre récompense est prête : ${reward}`,
    ar: (reward: string) => `مكافأتك جاهزة: ${reward}`,
    en: (reward: string) => `Your reward is ready: ${reward}`,
    es: (reward: string) => `Su recompensa está lista: ${reward}`,
  },
});

export const offersOptInText = (locale: string) => textsFor(tables, locale);
