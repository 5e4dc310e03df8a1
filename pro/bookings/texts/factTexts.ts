import type { TextRows } from '@/pro/texts';

/** What is known about a booking, its price offers and deadline, and the urgent requests. */
export const factTexts = {
  ref: { fr: 'Réf.', ar: 'المرجع', en: 'Ref.', es: 'Ref.' },
  slot: { fr: 'Créneau', ar: 'الموعد', en: 'Time slot', es: 'Fecha y hora' },
  zone: { fr: 'Zone', ar: 'المنطقة', en: 'Area', es: 'Zona' },
  client: { fr: 'Client', ar: 'الزبون', en: 'Client', es: 'Cliente' },
  address: { fr: 'Adresse', ar: 'العنوان', en: 'Address', es: 'Dirección' },
  presence: { fr: 'Présence', ar: 'الحضور', en: 'Attendance', es: 'Asistencia' },
  presenceYes: {
    fr: 'Reconfirmée par le client',
    ar: 'أكده الزبون من جديد',
    en: 'Reconfirmed by the client',
    es: 'Reconfirmada por el cliente',
  },
  presenceNo: {
    fr: 'Pas encore reconfirmée ; réservation maintenue',
    ar: 'لم يُؤكَّد من جديد بعد؛ الحجز قائم',
    en: 'Not reconfirmed yet; the booking stands',
    es: 'Aún sin reconfirmar; la reserva se mantiene',
  },
  position: {
    fr: 'Position exacte',
    ar: 'الموقع الدقيق',
    en: 'Exact location',
    es: 'Ubicación exacta',
  },
  directionsGoogle: {
    fr: 'Itinéraire Google Maps',
    ar: 'المسار على Google Maps',
    en: 'Google Maps directions',
    es: 'Ruta en Google Maps',
  },
  directionsWaze: {
    fr: 'Itinéraire Waze',
    ar: 'المسار على Waze',
    en: 'Waze directions',
    es: 'Ruta en Waze',
  },
  accuracy: {
    fr: (metres: number) => `précision ≈ ${metres} m`,
    ar: (metres: number) => `الدقة ≈ ${metres} م`,
    en: (metres: number) => `accuracy ≈ ${metres} m`,
    es: (metres: number) => `precisión ≈ ${metres} m`,
  },
  afterAccept: {
    fr: 'Communiquée après acceptation',
    ar: 'يظهر بعد القبول',
    en: 'Shown after you accept',
    es: 'Se comunica tras la aceptación',
  },
  visit: {
    fr: 'Visite technique',
    ar: 'زيارة تقنية',
    en: 'Technical visit',
    es: 'Visita técnica',
  },
  visitHelp: {
    fr: (price: string) =>
      `Constatez le problème et trouvez la cause. Une fois la mission démarrée, proposez les travaux et leur prix avec « Autre chose à réparer ? » : le prix de la visite (${price}) est déduit automatiquement de la main-d’œuvre. Le client accepte ou refuse dans l’application.`,
    ar: (price: string) =>
      `عاين المشكلة وابحث عن سببها. بعد بدء المهمة، اقترح الأشغال وثمنها عبر «هل هناك شيء آخر للإصلاح؟»: يُخصم ثمن الزيارة (${price}) تلقائيًا من ثمن اليد العاملة. يقبل الزبون أو يرفض في التطبيق.`,
    en: (price: string) =>
      `Look at the problem and find the cause. Once the job has started, propose the work and its price with “Anything else to repair?”: the price of the visit (${price}) is deducted from the labour automatically. The client accepts or declines in the app.`,
    es: (price: string) =>
      `Vea el problema y encuentre la causa. Una vez empezado el trabajo, proponga las reparaciones y su precio con «¿Algo más que reparar?»: el precio de la visita (${price}) se descuenta automáticamente de la mano de obra. El cliente acepta o rechaza en la aplicación.`,
  },
  problem: {
    fr: 'Problème décrit par le client',
    ar: 'المشكلة كما وصفها الزبون',
    en: 'Problem described by the client',
    es: 'Problema descrito por el cliente',
  },
  instructions: { fr: 'Instructions', ar: 'التعليمات', en: 'Instructions', es: 'Instrucciones' },
  priceDetail: {
    fr: 'Détail du prix',
    ar: 'تفاصيل الثمن',
    en: 'Price details',
    es: 'Detalle del precio',
  },
  priceLine: {
    fr: (service: string, travel: string, discount?: string) =>
      `${service} de prestation + ${travel} de déplacement` +
      (discount ? ` − ${discount} de remise (prise en charge par Kavo)` : ''),
    ar: (service: string, travel: string, discount?: string) =>
      `${service} للخدمة + ${travel} للتنقل` +
      (discount ? ` − ${discount} تخفيض (يتكفل به Kavo)` : ''),
    en: (service: string, travel: string, discount?: string) =>
      `${service} for the service + ${travel} travel fee` +
      (discount ? ` − ${discount} discount (paid by Kavo)` : ''),
    es: (service: string, travel: string, discount?: string) =>
      `${service} del servicio + ${travel} de desplazamiento` +
      (discount ? ` − ${discount} de descuento (a cargo de Kavo)` : ''),
  },
  extrasLine: {
    fr: (amount: string) => ` + ${amount} de compléments acceptés`,
    ar: (amount: string) => ` + ${amount} للمبالغ الإضافية المقبولة`,
    en: (amount: string) => ` + ${amount} of accepted extra charges`,
    es: (amount: string) => ` + ${amount} de suplementos aceptados`,
  },
  offerTitle: {
    fr: 'Prix proposé par le client',
    ar: 'الثمن الذي يقترحه الزبون',
    en: 'Price proposed by the client',
    es: 'Precio propuesto por el cliente',
  },
  offerLine: {
    fr: (offered: string, listed: string) =>
      `${offered} au lieu de ${listed} (votre prix affiché). Acceptez, refusez ou proposez un autre prix.`,
    ar: (offered: string, listed: string) =>
      `${offered} بدل ${listed} (ثمنك المعروض). اقبل أو ارفض أو اقترح ثمنًا آخر.`,
    en: (offered: string, listed: string) =>
      `${offered} instead of ${listed} (your listed price). Accept, decline or propose another price.`,
    es: (offered: string, listed: string) =>
      `${offered} en lugar de ${listed} (su precio publicado). Acepte, rechace o proponga otro precio.`,
  },
  counterWaiting: {
    fr: (amount: string) => `Votre proposition : ${amount}. En attente de la réponse du client.`,
    ar: (amount: string) => `اقتراحك: ${amount}. في انتظار رد الزبون.`,
    en: (amount: string) => `Your proposal: ${amount}. Waiting for the client’s answer.`,
    es: (amount: string) => `Su propuesta: ${amount}. A la espera de la respuesta del cliente.`,
  },
  urgentTitle: {
    fr: 'Urgences près de vous',
    ar: 'طلبات طوارئ قربك',
    en: 'Urgent requests near you',
    es: 'Urgencias cerca de usted',
  },
  urgentSub: {
    fr: 'Le client a besoin de quelqu’un vite. Tous les professionnels disponibles du quartier sont prévenus : le premier qui accepte obtient la mission.',
    ar: 'يحتاج الزبون إلى شخص بسرعة. يُخبَر جميع المهنيين المتاحين في الحي: أول من يقبل يحصل على المهمة.',
    en: 'The client needs someone quickly. All available professionals in the neighbourhood are notified: the first to accept gets the job.',
    es: 'El cliente necesita a alguien pronto. Se avisa a todos los profesionales disponibles del barrio: el primero que acepte obtiene el trabajo.',
  },
  urgentLine: {
    fr: (zone: string, price: string, by: string) => `${zone} · ${price} · à prendre avant ${by}`,
    ar: (zone: string, price: string, by: string) => `${zone} · ${price} · آخر أجل للقبول ${by}`,
    en: (zone: string, price: string, by: string) => `${zone} · ${price} · take it before ${by}`,
    es: (zone: string, price: string, by: string) => `${zone} · ${price} · aceptar antes del ${by}`,
  },
  urgentTake: { fr: 'Je prends', ar: 'أقبل المهمة', en: 'I’ll take it', es: 'Me encargo' },
  urgentArrive: {
    fr: 'Rendez-vous fixé au plus tôt dans votre agenda (au moins 30 min pour arriver). Adresse visible après acceptation.',
    ar: 'يُحدد الموعد في أقرب وقت متاح في مفكرتك (30 دقيقة على الأقل للوصول). يظهر العنوان بعد القبول.',
    en: 'The appointment is set as early as your calendar allows (at least 30 min to get there). The address is shown after you accept.',
    es: 'La cita se fija lo antes posible en su agenda (al menos 30 min para llegar). La dirección se muestra tras la aceptación.',
  },
  counter: {
    fr: 'Proposer un autre prix',
    ar: 'اقتراح ثمن آخر',
    en: 'Propose another price',
    es: 'Proponer otro precio',
  },
  counterLabel: {
    fr: (min: string, max: string) =>
      `Votre prix pour la prestation, en DH (entre ${min} et ${max})`,
    ar: (min: string, max: string) => `ثمنك للخدمة، بالدرهم (بين ${min} و${max})`,
    en: (min: string, max: string) =>
      `Your price for the service, in DH (between ${min} and ${max})`,
    es: (min: string, max: string) => `Su precio por el servicio, en DH (entre ${min} y ${max})`,
  },
  sendCounter: {
    fr: 'Envoyer ma proposition',
    ar: 'إرسال اقتراحي',
    en: 'Send my proposal',
    es: 'Enviar mi propuesta',
  },
  replyBefore: {
    fr: 'Répondre avant',
    ar: 'الرد قبل',
    en: 'Answer before',
    es: 'Responder antes del',
  },
  left: {
    fr: (time: string) => `reste ${time}`,
    ar: (time: string) => `المتبقي: ${time}`,
    en: (time: string) => `${time} left`,
    es: (time: string) => `dispone de ${time}`,
  },
  deadline: {
    fr: (time: string, by: string) => `Reste ${time} · avant ${by}`,
    ar: (time: string, by: string) => `المتبقي: ${time} · قبل ${by}`,
    en: (time: string, by: string) => `${time} left · before ${by}`,
    es: (time: string, by: string) => `Dispone de ${time} · antes del ${by}`,
  },
  overdue: {
    fr: 'Délai dépassé',
    ar: 'انتهى الأجل',
    en: 'Deadline passed',
    es: 'Plazo vencido',
  },
  reason: { fr: 'Motif', ar: 'السبب', en: 'Reason', es: 'Motivo' },
} satisfies TextRows;
