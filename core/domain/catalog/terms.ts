/*
 * Holds the payment and consent wording shown to customers, one string per language, as constants
 * that services attach to their `terms`. The general text stands by itself and is also the first
 * half of the parts version, which adds a clause about purchases, so an edit to the general text
 * reaches both. The visit version is written out in full and shares no string with the others, so
 * a change to a common rule, such as cash payment, has to be repeated there. The joined strings
 * are built once, at module load, which is why the general text and the clause must be declared
 * before they are combined.
 */
import type { Locale } from '@/core/domain/types';

/**
 * `Record<Locale, string>` requires a text for every locale: adding one to `Locale` stops each
 * constant below from compiling until its translation is written, and `PARTS_TERMS` needs its own
 * joined line too. `Readonly` matters because services share these objects by reference: in
 * plumbing, four drafts point to the same `PARTS_TERMS`, so a write through one would change the
 * wording of all four. The protection exists at compile time only; nothing is frozen at run time.
 */
export type Terms = Readonly<Record<Locale, string>>;

/** What every booking follows: cash to the professional, and no extra without an agreement. */
export const GENERAL_TERMS: Terms = {
  fr: 'Paiement en espèces directement au professionnel, après la prestation. Le prix de la prestation et les frais de déplacement sont fixés au moment de la demande. Tout travail en plus vous est proposé dans l’application, avec son prix et une photo : rien n’est ajouté sans votre accord.',
  ar: 'الدفع نقدًا للمهني مباشرة بعد انتهاء الخدمة. يُحدَّد ثمن الخدمة ومصاريف التنقل عند إرسال الطلب. أي عمل إضافي يُقترح عليك في التطبيق مع ثمنه وصورة له: لا يُضاف شيء دون موافقتك.',
  en: 'You pay the professional directly in cash, once the service is done. The price of the service and the travel fee are set when you send the request. Any extra work is proposed to you in the app, with its price and a photo: nothing is added without your consent.',
  es: 'El pago se hace en efectivo directamente al profesional, después del servicio. El precio del servicio y los gastos de desplazamiento quedan fijados al enviar la solicitud. Cualquier trabajo adicional se le propone en la aplicación, con su precio y una foto: no se añade nada sin su acuerdo.',
};

/**
 * Kept private because it is only half a text: it says nothing of cash or of when the price is
 * set, and reaches services through `PARTS_TERMS`, joined after the general text with a single
 * space. It therefore has to begin as a new sentence. The quoted words are a cross-reference to
 * the services' `excludes` texts: “en sus”, “charged separately”, “aparte” and the Arabic
 * equivalent appear there in brackets after the parts. If either side is reworded alone, the
 * clause points to a label the customer can't find.
 */
const PARTS_CLAUSE: Terms = {
  fr: 'Les pièces, le gaz ou les fournitures indiqués « en sus » ne sont achetés qu’avec votre accord, sur présentation du ticket.',
  ar: 'قطع الغيار أو الغاز أو اللوازم المشار إليها بعبارة «غير مشمولة في الثمن» لا تُشترى إلا بموافقتك، ومع تقديم وصل الشراء.',
  en: 'Parts, gas or supplies marked “charged separately” are only bought with your consent, and you are shown the receipt.',
  es: 'Las piezas, el gas o los materiales indicados como «aparte» solo se compran con su acuerdo y presentándole el tique.',
};

/** For the trades whose repairs may need parts bought on the way. */
export const PARTS_TERMS: Terms = {
  fr: `${GENERAL_TERMS.fr} ${PARTS_CLAUSE.fr}`,
  ar: `${GENERAL_TERMS.ar} ${PARTS_CLAUSE.ar}`,
  en: `${GENERAL_TERMS.en} ${PARTS_CLAUSE.en}`,
  es: `${GENERAL_TERMS.es} ${PARTS_CLAUSE.es}`,
};

/**
 * Written separately from `GENERAL_TERMS` because a visit has a rule the other services lack: its
 * price comes off the work that follows, if the same professional does it. With the visit at 130
 * and work priced at 400, the customer pays 130 for the visit and 270 more for the work, 400 in
 * total. Only the visit price is described as deducted, not the travel fee. For work done on the
 * spot, the amount proposed in the app already has the visit taken off, so it must not be
 * subtracted again. The `technicalVisit` texts promise the same deduction and must stay in
 * agreement.
 */
export const VISIT_TERMS: Terms = {
  fr: 'Paiement en espèces directement au professionnel, après la visite. Le prix de la visite et les frais de déplacement sont fixés au moment de la demande. Si vous confiez ensuite les travaux au même professionnel, le prix de la visite est déduit de celui des travaux. Les travaux faits pendant la visite vous sont proposés dans l’application, avec leur prix et une photo, visite déduite : rien n’est ajouté sans votre accord. Des travaux plus importants font l’objet d’une nouvelle demande.',
  ar: 'الدفع نقدًا للمهني مباشرة بعد الزيارة. يُحدَّد ثمن الزيارة ومصاريف التنقل عند إرسال الطلب. إذا كلّفت المهني نفسه بالأشغال بعد ذلك، يُخصم ثمن الزيارة من ثمنها. الأشغال التي تُنجز أثناء الزيارة تُقترح عليك في التطبيق مع ثمنها وصورة لها، بعد خصم ثمن الزيارة: لا يُضاف شيء دون موافقتك. أما الأشغال الأكبر فتحتاج إلى طلب جديد.',
  en: 'You pay the professional directly in cash, after the visit. The price of the visit and the travel fee are set when you send the request. If you then hire the same professional for the work, the price of the visit is deducted from the price of the work. Work done during the visit is proposed to you in the app, with its price and a photo, the visit already deducted: nothing is added without your consent. Larger jobs need a new request.',
  es: 'El pago se hace en efectivo directamente al profesional, después de la visita. El precio de la visita y los gastos de desplazamiento quedan fijados al enviar la solicitud. Si después encarga los trabajos al mismo profesional, el precio de la visita se descuenta del de los trabajos. Los trabajos hechos durante la visita se le proponen en la aplicación, con su precio y una foto, con la visita ya descontada: no se añade nada sin su acuerdo. Los trabajos de mayor envergadura requieren una nueva solicitud.',
};
