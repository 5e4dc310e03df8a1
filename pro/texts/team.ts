import { arNumberWith, arPlural } from '@/core/i18n/arabic';

import type { TextRows } from '@/core/i18n/textTables';

export const team = {
  title: { fr: 'Équipe', ar: 'الفريق', en: 'Team', es: 'Equipo' },
  sub: {
    fr: 'Les personnes qui travaillent avec vous. Chaque personne active ajoute une place : avec 3 personnes, 3 clients peuvent réserver à la même heure.',
    ar: 'الأشخاص الذين يعملون معك. كل شخص نشط يضيف مكانًا: مع 3 أشخاص، يمكن لـ3 زبناء الحجز في نفس الساعة.',
    en: 'The people who work with you. Each active person adds a slot: with 3 people, 3 clients can book at the same time.',
    es: 'Las personas que trabajan con usted. Cada persona activa añade una plaza: con 3 personas, 3 clientes pueden reservar a la misma hora.',
  },
  howTitle: {
    fr: 'Comment ça marche',
    ar: 'كيف يعمل ذلك',
    en: 'How it works',
    es: 'Cómo funciona',
  },
  workHereSalon: {
    fr: 'Vous travaillez aussi au salon ? Ajoutez votre propre compte à l’agenda de l’équipe.',
    ar: 'هل تعمل أنت أيضًا في الصالون؟ أضف حسابك إلى مفكرة الفريق.',
    en: 'Do you work at the salon too? Add your own account to the team calendar.',
    es: '¿También trabaja en el salón? Añada su propia cuenta a la agenda del equipo.',
  },
  workHereHome: {
    fr: 'Vous intervenez aussi vous-même ? Ajoutez votre propre compte à l’agenda de l’équipe.',
    ar: 'هل تقدم الخدمات بنفسك أيضًا؟ أضف حسابك إلى مفكرة الفريق.',
    en: 'Do you also do the work yourself? Add your own account to the team calendar.',
    es: '¿También hace usted los servicios? Añada su propia cuenta a la agenda del equipo.',
  },
  workHereOnSalon: {
    fr: 'Je travaille aussi au salon',
    ar: 'أعمل أنا أيضًا في الصالون',
    en: 'I also work at the salon',
    es: 'También trabajo en el salón',
  },
  workHereOnHome: {
    fr: 'J’interviens aussi moi-même',
    ar: 'أقدم الخدمات بنفسي أيضًا',
    en: 'I also do the work myself',
    es: 'También hago los servicios',
  },
  workHereOff: {
    fr: 'Me retirer de l’agenda de l’équipe',
    ar: 'إزالتي من مفكرة الفريق',
    en: 'Remove me from the team calendar',
    es: 'Quitarme de la agenda',
  },
  joinRequests: {
    fr: 'Demandes pour rejoindre l’équipe',
    ar: 'طلبات الانضمام إلى الفريق',
    en: 'Requests to join the team',
    es: 'Solicitudes para unirse al equipo',
  },
  accept: { fr: 'Accepter', ar: 'قبول', en: 'Accept', es: 'Aceptar' },
  decline: { fr: 'Refuser', ar: 'رفض', en: 'Decline', es: 'Rechazar' },
  how: {
    fr: [
      'Sans équipe, vous recevez un rendez-vous à la fois.',
      'Si vous prenez vous-même des clients, ajoutez-vous aussi : chaque personne active compte pour une place.',
      'Kavo propose une heure tant qu’au moins une personne est libre.',
      'Dans l’agenda, attribuez chaque rendez-vous à quelqu’un : une personne n’a jamais deux rendez-vous en même temps.',
      'Une indisponibilité sans personne choisie ferme tout le salon.',
    ],
    ar: [
      'بدون فريق، تستقبل موعدًا واحدًا في كل مرة.',
      'إذا كنت تستقبل الزبناء بنفسك، فأضف نفسك أيضًا: كل شخص نشط يُحسب مكانًا.',
      'يقترح Kavo ساعة ما دام شخص واحد على الأقل متاحًا.',
      'في المفكرة، أسند كل موعد إلى شخص: لا يكون لأي شخص موعدان في نفس الوقت أبدًا.',
      'إذا حجبت وقتًا دون اختيار شخص، يُغلق الصالون كله.',
    ],
    en: [
      'Without a team, you get one appointment at a time.',
      'If you also see clients yourself, add yourself too: each active person counts as one slot.',
      'Kavo offers a time as long as at least one person is available.',
      'In the calendar, assign each appointment to someone: a person never has two appointments at once.',
      'Time off with no person chosen closes the whole salon.',
    ],
    es: [
      'Sin equipo, recibe una cita a la vez.',
      'Si también atiende a clientes, añádase usted: cada persona activa cuenta como una plaza.',
      'Kavo ofrece una hora mientras haya al menos una persona libre.',
      'En la agenda, asigne cada cita a alguien: una persona nunca tiene dos citas al mismo tiempo.',
      'Una ausencia sin persona elegida cierra todo el salón.',
    ],
  },
  places: {
    fr: (count: number) => `${count} place${count > 1 ? 's' : ''}`,
    ar: (count: number) => arPlural(count, 'place'),
    en: (count: number) => `${count} slot${count === 1 ? '' : 's'}`,
    es: (count: number) => `${count} plaza${count === 1 ? '' : 's'}`,
  },
  summary: {
    fr: (people: number, capacity: number) =>
      [
        `${people} personne${people > 1 ? 's' : ''}`,
        capacity > 1 ? `${capacity} rendez-vous à la même heure` : 'un rendez-vous à la fois',
      ].join(' · '),
    ar: (people: number, capacity: number) =>
      `${arabicPeople(people)} · ${arabicCapacity(capacity)}`,
    en: (people: number, capacity: number) =>
      [
        people === 1 ? '1 person' : `${people} people`,
        capacity > 1 ? `${capacity} appointments at the same time` : 'one appointment at a time',
      ].join(' · '),
    es: (people: number, capacity: number) =>
      [
        people === 1 ? '1 persona' : `${people} personas`,
        capacity > 1 ? `${capacity} citas a la misma hora` : 'una cita a la vez',
      ].join(' · '),
  },
  empty: {
    fr: 'Aucune personne dans l’équipe pour l’instant.',
    ar: 'لا أحد في الفريق حاليًا.',
    en: 'Nobody in the team yet.',
    es: 'Todavía no hay nadie en el equipo.',
  },
  add: {
    fr: 'Ajouter une personne',
    ar: 'إضافة شخص',
    en: 'Add a person',
    es: 'Añadir una persona',
  },
  name: { fr: 'Prénom', ar: 'الاسم الشخصي', en: 'First name', es: 'Nombre' },
  nameHelp: {
    fr: 'Le prénom seul, sans numéro de téléphone.',
    ar: 'الاسم الشخصي فقط، بدون رقم هاتف.',
    en: 'First name only, no phone number.',
    es: 'Solo el nombre, sin número de teléfono.',
  },
  deactivate: {
    fr: 'Retirer de l’équipe',
    ar: 'إزالة من الفريق',
    en: 'Remove from team',
    es: 'Quitar del equipo',
  },
  reactivate: {
    fr: 'Remettre dans l’équipe',
    ar: 'إرجاع إلى الفريق',
    en: 'Put back in team',
    es: 'Volver a añadir al equipo',
  },
  deactivateHelp: {
    fr: 'Ses rendez-vous passés restent dans l’historique. Ses rendez-vous à venir doivent d’abord être attribués à quelqu’un d’autre.',
    ar: 'تبقى المواعيد السابقة في السجل. يجب أولًا إسناد المواعيد القادمة إلى شخص آخر.',
    en: 'Past appointments stay in the history. Upcoming ones must first be assigned to someone else.',
    es: 'Sus citas pasadas se quedan en el historial. Las próximas deben asignarse antes a otra persona.',
  },
  added: {
    fr: 'Personne ajoutée à l’équipe.',
    ar: 'تمت إضافة الشخص إلى الفريق.',
    en: 'Person added to the team.',
    es: 'Persona añadida al equipo.',
  },
  choiceTitle: {
    fr: 'Laisser les clients choisir leur professionnel',
    ar: 'السماح للزبناء باختيار المهني',
    en: 'Let clients choose their professional',
    es: 'Dejar que los clientes elijan a su profesional',
  },
  choiceOn: {
    fr: 'Activé : vos clients voient les prénoms de l’équipe active et choisissent avec qui ils réservent.',
    ar: 'مفعّل: يرى زبناؤك الأسماء الشخصية للفريق النشط ويختارون مع من يحجزون.',
    en: 'On: your clients see the active team’s first names and choose who they book with.',
    es: 'Activado: sus clientes ven los nombres del equipo activo y eligen con quién reservan.',
  },
  choiceOff: {
    fr: 'Désactivé : vos clients réservent chez vous, sans voir l’équipe. Vous attribuez vous-même.',
    ar: 'غير مفعّل: يحجز زبناؤك عندك دون رؤية الفريق. أنت من يسند المواعيد.',
    en: 'Off: your clients book with you without seeing the team. You assign yourself.',
    es: 'Desactivado: sus clientes reservan con usted sin ver al equipo. Usted asigna las citas.',
  },
  /** Quotes the client's choice of nobody in particular. */
  choiceHow: {
    fr: [
      'Le client voit seulement le prénom, et les heures où cette personne est libre.',
      'S’il choisit « Peu importe », Kavo attribue le rendez-vous à une personne libre quand vous acceptez. Vous pouvez changer dans l’agenda.',
      'Le choix s’affiche dès qu’au moins une personne est active.',
    ],
    ar: [
      'يرى الزبون الاسم الشخصي فقط، والساعات التي يكون فيها هذا الشخص متاحًا.',
      'إذا اختار «لا يهم»، يسند Kavo الموعد إلى شخص متاح عندما تقبل. يمكنك تغيير ذلك في المفكرة.',
      'يظهر الاختيار بمجرد أن يكون شخص واحد على الأقل نشطًا.',
    ],
    en: [
      'The client only sees the first name, and the times that person is available.',
      'If they choose “No preference”, Kavo assigns the appointment to an available person when you accept. You can change it in the calendar.',
      'The choice shows as soon as at least one person is active.',
    ],
    es: [
      'El cliente solo ve el nombre y las horas en que esa persona está libre.',
      'Si elige «Sin preferencia», Kavo asigna la cita a una persona libre cuando usted acepta. Puede cambiarlo en la agenda.',
      'La elección aparece en cuanto hay al menos una persona activa.',
    ],
  },
  choiceEnable: { fr: 'Activer', ar: 'تفعيل', en: 'Turn on', es: 'Activar' },
  choiceDisable: { fr: 'Désactiver', ar: 'إيقاف', en: 'Turn off', es: 'Desactivar' },
  reassignTitle: {
    fr: 'Rendez-vous à réattribuer',
    ar: 'مواعيد يجب إعادة إسنادها',
    en: 'Appointments to reassign',
    es: 'Citas por reasignar',
  },
  /** Names the requests tab. */
  reassignSub: {
    fr: 'La personne prévue est absente ou a quitté le salon. Donnez le rendez-vous à quelqu’un de libre, ou proposez une autre heure au client depuis Demandes.',
    ar: 'الشخص المقرر غائب أو غادر الصالون. أعطِ الموعد لشخص متاح، أو اقترح على الزبون ساعة أخرى من الطلبات.',
    en: 'The planned person is away or left the salon. Give the appointment to someone available, or offer the client another time from Requests.',
    es: 'La persona prevista está ausente o ha dejado el salón. Dé la cita a alguien que esté libre o proponga otra hora al cliente desde Solicitudes.',
  },
  reasonAbsence: { fr: 'absente', ar: 'غائب(ة)', en: 'away', es: 'ausente' },
  reasonDeparture: {
    fr: 'a quitté le salon',
    ar: 'غادر(ت) الصالون',
    en: 'left the salon',
    es: 'ha dejado el salón',
  },
  reassignTo: { fr: 'Donner à', ar: 'إعطاء الموعد إلى', en: 'Give to', es: 'Dar a' },
  reassignBtn: { fr: 'Réattribuer', ar: 'إعادة الإسناد', en: 'Reassign', es: 'Reasignar' },
  reassignNone: {
    fr: 'Personne n’est libre à cette heure : proposez une autre heure au client.',
    ar: 'لا أحد متاح في هذه الساعة: اقترح على الزبون ساعة أخرى.',
    en: 'Nobody is available at that time: offer the client another time.',
    es: 'Nadie está libre a esa hora: proponga otra hora al cliente.',
  },
  pendingShort: { fr: 'en attente', ar: 'في الانتظار', en: 'pending', es: 'pendiente' },
  client: { fr: 'client', ar: 'الزبون', en: 'client', es: 'cliente' },
  assigned: {
    fr: 'Rendez-vous attribué.',
    ar: 'تم إسناد الموعد.',
    en: 'Appointment assigned.',
    es: 'Cita asignada.',
  },
} satisfies TextRows;

function arabicPeople(count: number): string {
  if (count === 0) return 'لا أحد في الفريق';
  if (count === 1) return 'شخص واحد';
  return count === 2 ? 'شخصان' : arNumberWith(count, 'أشخاص', 'شخصًا');
}

function arabicCapacity(count: number): string {
  if (count <= 1) return 'موعد واحد في كل مرة';
  return `${count === 2 ? 'موعدان' : arNumberWith(count, 'مواعيد', 'موعدًا')} في نفس الساعة`;
}
