import type { ServiceDraft } from '../defineServices';
import { VISIT_TERMS } from '../terms';

/** The same service in each trade that repairs: only where it stands differs. */
export const technicalVisit = (slug: string, sort_order: number): ServiceDraft => ({
  slug,
  price: { base: 130, min: 130, max: 130 },
  isUnsurveyed: true,
  minutes: 45,
  is_technical_visit: true,
  sort_order,
  terms: VISIT_TERMS,
  fr: {
    name: 'Visite technique',
    short_description:
      'Vous décrivez le problème, un professionnel vient en trouver la cause. 45 min.',
    description:
      'Décrivez le problème avec vos mots, même si vous ne savez pas d’où il vient. Un professionnel se déplace, cherche la cause, puis vous explique les travaux nécessaires et leur prix. Vous décidez ensuite, sans obligation. Si vous lui confiez les travaux, le prix de la visite est déduit.',
    includes:
      'Le déplacement sur place à l’heure choisie, la recherche de la cause, l’explication des travaux nécessaires et leur prix.',
    excludes:
      'Les travaux et les pièces : ils vous sont proposés à part, avec leur prix, et ne sont faits qu’avec votre accord.',
    supplies:
      'Le professionnel apporte les outils et les appareils de mesure utiles au diagnostic.',
  },
  ar: {
    name: 'زيارة تقنية',
    short_description: 'تصف المشكلة، ويأتي مهني ليبحث عن سببها. 45 دقيقة.',
    description:
      'صِف المشكلة بكلماتك، حتى إن كنت لا تعرف مصدرها. يأتي مهني إلى المكان ويبحث عن السبب، ثم يشرح لك الأشغال اللازمة وثمنها. بعد ذلك تقرر بنفسك دون أي التزام. وإذا كلّفته بالأشغال، يُخصم ثمن الزيارة.',
    includes: 'الحضور في الموعد المختار، والبحث عن السبب، وشرح الأشغال اللازمة وثمنها.',
    excludes: 'الأشغال وقطع الغيار: تُقترح عليك على حدة مع ثمنها، ولا تُنجز إلا بموافقتك.',
    supplies: 'يحضر المهني الأدوات وأجهزة القياس اللازمة للتشخيص.',
  },
  en: {
    name: 'Technical visit',
    short_description: 'You describe the problem, a professional comes to find the cause. 45 min.',
    description:
      'Describe the problem in your own words, even if you don’t know where it comes from. A professional comes, finds the cause, then explains the work needed and its price. You then decide, with no obligation. If you hire them for the work, the price of the visit is deducted.',
    includes:
      'Coming to you at the chosen time, finding the cause, and explaining the work needed and its price.',
    excludes:
      'The work itself and any parts: they are proposed separately, with their price, and only done with your consent.',
    supplies: 'The professional brings the tools and measuring devices needed to find the cause.',
  },
  es: {
    name: 'Visita técnica',
    short_description: 'Usted describe el problema y un profesional va a buscar la causa. 45 min.',
    description:
      'Describa el problema con sus palabras, aunque no sepa de dónde viene. Un profesional acude, busca la causa y le explica los trabajos necesarios y su precio. Después usted decide, sin compromiso. Si le encarga los trabajos, se descuenta el precio de la visita.',
    includes:
      'El desplazamiento a la hora elegida, la búsqueda de la causa y la explicación de los trabajos necesarios y su precio.',
    excludes:
      'Los trabajos y las piezas: se le proponen aparte, con su precio, y solo se hacen con su acuerdo.',
    supplies:
      'El profesional lleva las herramientas y los aparatos de medida necesarios para el diagnóstico.',
  },
});
