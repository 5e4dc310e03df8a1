import type { TextRows } from '@/core/i18n/textTables';

export const earnings = {
  title: { fr: 'Revenus', ar: 'المداخيل', en: 'Earnings', es: 'Ingresos' },
  sub: {
    fr: 'Ce que vos clients vous ont payé pour les prestations réalisées.',
    ar: 'ما دفعه لك زبناؤك مقابل الخدمات المنجزة.',
    en: 'What your clients paid you for completed services.',
    es: 'Lo que sus clientes le han pagado por los servicios realizados.',
  },
  /** Shown joined. */
  rule: {
    fr: [
      'Le client vous paie ',
      'directement, en espèces',
      ', après la prestation : le montant affiché dans la demande (prestation et, le cas échéant, frais de déplacement). Kavo n’encaisse rien à votre place.',
    ],
    ar: [
      'يدفع لك الزبون ',
      'مباشرة ونقدًا',
      ' بعد الخدمة: المبلغ المعروض في الطلب (الخدمة، وعند الاقتضاء مصاريف التنقل). لا يقبض Kavo أي شيء مكانك.',
    ],
    en: [
      'The client pays you ',
      'directly, in cash',
      ', after the service: the amount shown in the request (the service and, if any, the travel fee). Kavo collects nothing on your behalf.',
    ],
    es: [
      'El cliente le paga ',
      'directamente, en efectivo',
      ', después del servicio: el importe indicado en la solicitud (el servicio y, si los hay, los gastos de desplazamiento). Kavo no cobra nada en su lugar.',
    ],
  },
  statDone: {
    fr: 'Prestations terminées',
    ar: 'الخدمات المنتهية',
    en: 'Completed services',
    es: 'Servicios terminados',
  },
  statGross: {
    fr: 'Montant payé par vos clients',
    ar: 'المبلغ الذي دفعه زبناؤك',
    en: 'Amount paid by your clients',
    es: 'Importe pagado por sus clientes',
  },
  statGrossHint: {
    fr: 'Espèces reçues ou à recevoir',
    ar: 'نقود مستلمة أو منتظرة',
    en: 'Cash received or due',
    es: 'Efectivo recibido o por recibir',
  },
  statToDeclare: {
    fr: 'Paiements à déclarer',
    ar: 'مبالغ للتصريح بها',
    en: 'Payments to declare',
    es: 'Pagos por declarar',
  },
  /** Quotes the title of the requests screen. */
  statToDeclareHint: {
    fr: 'Dans « Demandes et missions »',
    ar: 'في «الطلبات والمهام»',
    en: 'In “Requests and jobs”',
    es: 'En «Solicitudes y trabajos»',
  },
  statLegacy: {
    fr: 'Commission d’anciennes missions',
    ar: 'عمولة مهام قديمة',
    en: 'Commission on earlier jobs',
    es: 'Comisión de trabajos anteriores',
  },
  statLegacyHint: {
    fr: 'Missions enregistrées avant le lancement',
    ar: 'مهام سُجّلت قبل الإطلاق',
    en: 'Jobs recorded before the launch',
    es: 'Trabajos registrados antes del lanzamiento',
  },
  detailTitle: {
    fr: 'Détail par prestation',
    ar: 'التفاصيل حسب الخدمة',
    en: 'Details by service',
    es: 'Detalle por servicio',
  },
  noneDone: {
    fr: 'Aucune prestation terminée pour le moment.',
    ar: 'لا توجد خدمات منتهية حاليًا.',
    en: 'No completed service yet.',
    es: 'Todavía no hay ningún servicio terminado.',
  },
  clientPays: {
    fr: 'Le client paie',
    ar: 'يدفع الزبون',
    en: 'The client pays',
    es: 'El cliente paga',
  },
  commission: { fr: 'Commission', ar: 'العمولة', en: 'Commission', es: 'Comisión' },
  youGet: { fr: 'Vous recevez', ar: 'تتلقى', en: 'You receive', es: 'Usted recibe' },
  receipt: { fr: 'Reçu', ar: 'الوصل', en: 'Receipt', es: 'Recibo' },
  receiptMissing: {
    fr: 'Ce reçu n’est disponible que pour une prestation terminée et payée.',
    ar: 'لا يتوفر هذا الوصل إلا لخدمة منتهية ومدفوعة.',
    en: 'This receipt is only available for a completed and paid service.',
    es: 'Este recibo solo está disponible para un servicio terminado y pagado.',
  },
  receiptTitle: {
    fr: (reference: string) => `Reçu ${reference}`,
    ar: (reference: string) => `وصل ${reference}`,
    en: (reference: string) => `Receipt ${reference}`,
    es: (reference: string) => `Recibo ${reference}`,
  },
  from: { fr: 'Professionnel', ar: 'المهني', en: 'Professional', es: 'Profesional' },
  to: { fr: 'Client', ar: 'الزبون', en: 'Client', es: 'Cliente' },
  date: {
    fr: 'Date de la prestation',
    ar: 'تاريخ الخدمة',
    en: 'Service date',
    es: 'Fecha del servicio',
  },
  service: { fr: 'Prestation', ar: 'الخدمة', en: 'Service', es: 'Servicio' },
  subtotal: { fr: 'Sous-total', ar: 'المجموع الجزئي', en: 'Subtotal', es: 'Subtotal' },
  travel: { fr: 'Déplacement', ar: 'التنقل', en: 'Travel', es: 'Desplazamiento' },
  discount: { fr: 'Remise', ar: 'التخفيض', en: 'Discount', es: 'Descuento' },
  total: { fr: 'Total payé', ar: 'المجموع المدفوع', en: 'Total paid', es: 'Total pagado' },
  receiptMethod: {
    fr: 'Paiement en espèces',
    ar: 'الدفع نقدًا',
    en: 'Paid in cash',
    es: 'Pago en efectivo',
  },
  receiptNote: {
    fr: 'Reçu de prestation payée en espèces. Ce n’est pas une facture fiscale : pour une facture officielle, ajoutez vos identifiants (ICE, IF) avec votre comptable.',
    ar: 'وصل عن خدمة مدفوعة نقدًا. هذا الوصل ليس فاتورة ضريبية: للحصول على فاتورة رسمية، أضف معرّفاتك (ICE، IF) مع محاسبك.',
    en: 'Receipt for a service paid in cash. This is not a tax invoice: for an official invoice, add your identifiers (ICE, IF) with your accountant.',
    es: 'Recibo de un servicio pagado en efectivo. No es una factura fiscal: para una factura oficial, añada sus identificadores (ICE, IF) con su contable.',
  },
  share: {
    fr: 'Partager le reçu',
    ar: 'مشاركة الوصل',
    en: 'Share the receipt',
    es: 'Compartir el recibo',
  },
  settlement: {
    not_due: { fr: 'Non exigible', ar: 'غير مستحق', en: 'Not due', es: 'No exigible' },
    awaiting_cash_declaration: {
      fr: 'Terminée — espèces non déclarées',
      ar: 'منتهية — النقود غير مصرح بها',
      en: 'Completed — cash not declared',
      es: 'Terminado — efectivo sin declarar',
    },
    cash_declared: {
      fr: 'Espèces déclarées',
      ar: 'النقود مصرح بها',
      en: 'Cash declared',
      es: 'Efectivo declarado',
    },
    settled: {
      fr: 'Commission réglée (ancienne mission)',
      ar: 'العمولة مسددة (مهمة قديمة)',
      en: 'Commission settled (earlier job)',
      es: 'Comisión pagada (trabajo anterior)',
    },
    on_hold: {
      fr: 'Suspendu (litige)',
      ar: 'معلّق (نزاع)',
      en: 'On hold (dispute)',
      es: 'Suspendido (disputa)',
    },
    void: { fr: 'Sans objet', ar: 'لا ينطبق', en: 'Not applicable', es: 'No aplicable' },
  },
} satisfies TextRows;
