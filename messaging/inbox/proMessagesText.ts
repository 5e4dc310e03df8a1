import { textTables } from '@/core/i18n/textTables';

export const proMessagesText = textTables({
  sub: {
    fr: 'Vos conversations avec vos clients, une par rendez-vous.',
    ar: 'محادثاتك مع زبنائك، محادثة لكل موعد.',
    en: 'Your conversations with your clients, one per appointment.',
    es: 'Sus conversaciones con sus clientes, una por cita.',
  },
  yesterday: { fr: 'Hier', ar: 'أمس', en: 'Yesterday', es: 'Ayer' },
  empty: {
    fr: 'Aucune conversation pour l’instant. Un client peut vous écrire dès qu’il a fait une demande ; vous pouvez aussi lui écrire depuis « Demandes ».',
    ar: 'لا توجد محادثات حاليًا. يمكن للزبون مراسلتك بمجرد إرسال طلب؛ ويمكنك أيضًا مراسلته من «الطلبات».',
    en: 'No conversations yet. A client can write to you as soon as they have made a request; you can also write to them from “Requests”.',
    es: 'Todavía no hay conversaciones. Un cliente puede escribirle en cuanto haya hecho una solicitud; también puede escribirle desde «Solicitudes».',
  },
});
