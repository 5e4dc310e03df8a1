/*
 * Builds the list of home-cleaning offers by handing one shared option object and an array of
 * three service entries to `defineServices`, once, when the module is first imported. An entry
 * pairs language-neutral data (slug, price band, duration, terms) with the same six
 * customer-facing texts in French, Arabic, English and Spanish. The entries form a ladder: four
 * hours of regular cleaning, six hours of deep cleaning, then the same deep cleaning with products
 * brought along. Their texts send the customer from one rung to the next by quoting the other
 * offer's display name, so the entries depend on each other's wording.
 */
import { defineServices } from '../defineServices';
import { GENERAL_TERMS } from '../terms';

/**
 * The price bands run from 0.8 to 1.5 times `base`: 160 gives 128 and 240, 350 gives 280 and 525,
 * 400 gives 320 and 600. These are literals, so changing `base` leaves `min` and `max` as they
 * were. `minutes` is also repeated in prose: 240 appears as 4 hours and 360 as 6 hours in the
 * names, summaries or limits of all four languages. Renaming `menage-grand` or `menage-premium`
 * means editing the previous entry too, whose `excludes` or `supplies` quotes that name. The last
 * two entries share their duration and exclusions; the 50 difference in `base` goes with who
 * brings the supplies.
 */
export const menage = defineServices({ salon_available: false }, [
  {
    slug: 'menage-standard',
    price: { base: 160, min: 128, max: 240 },
    minutes: 240,
    is_popular: true,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Ménage demi-journée (4 h)',
      short_description: 'Forfait de 4 h pour l’entretien courant de votre logement.',
      description:
        'Le professionnel entretient les pièces que vous lui indiquez, en commençant par celles qui comptent le plus pour vous : poussière, sols, cuisine et salle de bains. Il avance pièce par pièce pendant 4 heures.',
      includes:
        'Dépoussiérage, aspirateur ou balai, lavage des sols, nettoyage de la cuisine et de la salle de bains, lits faits et rangement léger. Dans la limite des 4 heures.',
      excludes:
        'L’intérieur du four, du réfrigérateur et des placards, les vitres en hauteur, le repassage et le nettoyage après travaux. Pour un nettoyage en profondeur, choisissez « Grand ménage ».',
      supplies: 'Vous fournissez les produits et le matériel : balai, serpillière, aspirateur.',
    },
    ar: {
      name: 'تنظيف نصف يوم (4 ساعات)',
      short_description: 'باقة من 4 ساعات للتنظيف العادي لمنزلك.',
      description:
        'ينظف المهني الغرف التي تحددها له، بدءًا بالأهم بالنسبة إليك: الغبار والأرضيات والمطبخ والحمام. ويتقدم غرفة بعد غرفة لمدة 4 ساعات.',
      includes:
        'مسح الغبار، والكنس أو التنظيف بالمكنسة الكهربائية، وغسل الأرضيات، وتنظيف المطبخ والحمام، وترتيب الأسرّة وترتيب خفيف. في حدود 4 ساعات.',
      excludes:
        'داخل الفرن والثلاجة والخزائن، والنوافذ المرتفعة، والكيّ، والتنظيف بعد الأشغال. للتنظيف العميق، اختر «تنظيف شامل».',
      supplies: 'توفر أنت مواد التنظيف والأدوات: المكنسة والممسحة والمكنسة الكهربائية.',
    },
    en: {
      name: 'Half-day cleaning (4 h)',
      short_description: 'A 4-hour package for the regular cleaning of your home.',
      description:
        'The professional cleans the rooms you point out, starting with those that matter most to you: dust, floors, kitchen and bathroom. They work room by room for 4 hours.',
      includes:
        'Dusting, vacuuming or sweeping, mopping the floors, cleaning the kitchen and bathroom, making the beds and light tidying. Up to 4 hours in total.',
      excludes:
        'The inside of the oven, fridge and cupboards, high windows, ironing and cleaning after building work. For a thorough clean, choose “Deep cleaning”.',
      supplies: 'You provide the products and equipment: broom, mop, vacuum cleaner.',
    },
    es: {
      name: 'Limpieza de media jornada (4 h)',
      short_description: 'Paquete de 4 h para la limpieza habitual de su vivienda.',
      description:
        'El profesional limpia las habitaciones que usted le indique, empezando por las que más le importen: polvo, suelos, cocina y baño. Avanza habitación por habitación durante 4 horas.',
      includes:
        'Quitar el polvo, aspirar o barrer, fregar los suelos, limpiar la cocina y el baño, hacer las camas y ordenar un poco. Dentro del límite de las 4 horas.',
      excludes:
        'El interior del horno, del frigorífico y de los armarios, las ventanas altas, la plancha y la limpieza después de obras. Para una limpieza más profunda, elija «Limpieza a fondo».',
      supplies: 'Usted aporta los productos y el material: escoba, fregona, aspiradora.',
    },
  },
  {
    slug: 'menage-grand',
    price: { base: 350, min: 280, max: 525 },
    minutes: 360,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Grand ménage',
      short_description: 'Forfait de 6 h pour nettoyer votre logement en profondeur.',
      description:
        'Le professionnel nettoie votre logement à fond, du haut vers le bas : meubles, portes et plinthes, puis cuisine, sanitaires et sols. Vous lui dites par où commencer.',
      includes:
        'Tout l’entretien courant, plus l’extérieur des placards, les portes, les plinthes, les vitres accessibles sans échelle, le détartrage de la salle de bains et le dégraissage de la cuisine. Dans la limite des 6 heures.',
      excludes:
        'Les vitres en hauteur, le lavage des tapis et des canapés, le nettoyage de fin de chantier et le déplacement de meubles lourds.',
      supplies:
        'Vous fournissez les produits et le matériel. Pour que le professionnel les apporte, choisissez « Grand ménage avec produits fournis ».',
    },
    ar: {
      name: 'تنظيف شامل',
      short_description: 'باقة من 6 ساعات لتنظيف منزلك تنظيفًا عميقًا.',
      description:
        'ينظف المهني منزلك بعمق من الأعلى إلى الأسفل: الأثاث والأبواب وحواف الجدران، ثم المطبخ والحمام والأرضيات. وأنت تحدد له من أين يبدأ.',
      includes:
        'كل أعمال التنظيف العادي، إضافة إلى الخزائن من الخارج والأبواب وحواف الجدران والنوافذ التي لا تحتاج إلى سلّم، وإزالة الكلس من الحمام والدهون من المطبخ. في حدود 6 ساعات.',
      excludes:
        'النوافذ المرتفعة، وغسل الزرابي والأرائك، والتنظيف بعد أشغال البناء، ونقل الأثاث الثقيل.',
      supplies:
        'توفر أنت مواد التنظيف والأدوات. إذا أردت أن يحضرها المهني، فاختر «تنظيف شامل مع توفير المواد».',
    },
    en: {
      name: 'Deep cleaning',
      short_description: 'A 6-hour package to clean your home thoroughly.',
      description:
        'The professional cleans your home thoroughly, from top to bottom: furniture, doors and skirting boards, then the kitchen, bathroom and floors. You tell them where to start.',
      includes:
        'All the regular cleaning, plus the outside of the cupboards, doors, skirting boards, windows that can be reached without a ladder, descaling the bathroom and degreasing the kitchen. Up to 6 hours in total.',
      excludes:
        'High windows, washing carpets and sofas, cleaning after building work and moving heavy furniture.',
      supplies:
        'You provide the products and equipment. To have the professional bring them, choose “Deep cleaning, products included”.',
    },
    es: {
      name: 'Limpieza a fondo',
      short_description: 'Paquete de 6 h para limpiar a fondo su vivienda.',
      description:
        'El profesional limpia su vivienda a fondo, de arriba abajo: muebles, puertas y rodapiés, y después cocina, baño y suelos. Usted le dice por dónde empezar.',
      includes:
        'Toda la limpieza habitual, más el exterior de los armarios, las puertas, los rodapiés, las ventanas accesibles sin escalera, la eliminación de la cal del baño y de la grasa de la cocina. Dentro del límite de las 6 horas.',
      excludes:
        'Las ventanas altas, el lavado de alfombras y sofás, la limpieza de fin de obra y el traslado de muebles pesados.',
      supplies:
        'Usted aporta los productos y el material. Para que los lleve el profesional, elija «Limpieza a fondo con productos incluidos».',
    },
  },
  {
    slug: 'menage-premium',
    price: { base: 400, min: 320, max: 600 },
    minutes: 360,
    is_popular: true,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Grand ménage avec produits fournis',
      short_description: 'Forfait de 6 h en profondeur, produits et matériel apportés.',
      description:
        'Le professionnel arrive avec ses produits et son matériel et nettoie votre logement à fond, du haut vers le bas : meubles, portes et plinthes, puis cuisine, sanitaires et sols. Vous n’avez rien à préparer.',
      includes:
        'Tout l’entretien courant, plus l’extérieur des placards, les portes, les plinthes, les vitres accessibles sans échelle, le détartrage de la salle de bains et le dégraissage de la cuisine, produits compris. Dans la limite des 6 heures.',
      excludes:
        'Les vitres en hauteur, le lavage des tapis et des canapés, le nettoyage de fin de chantier et le déplacement de meubles lourds.',
      supplies:
        'Le professionnel apporte les produits et le matériel. Signalez-lui toute allergie ou surface fragile.',
    },
    ar: {
      name: 'تنظيف شامل مع توفير المواد',
      short_description: 'باقة من 6 ساعات للتنظيف العميق، مع إحضار المواد والأدوات.',
      description:
        'يأتي المهني بمواده وأدواته وينظف منزلك بعمق من الأعلى إلى الأسفل: الأثاث والأبواب وحواف الجدران، ثم المطبخ والحمام والأرضيات. لا تحتاج إلى تحضير أي شيء.',
      includes:
        'كل أعمال التنظيف العادي، إضافة إلى الخزائن من الخارج والأبواب وحواف الجدران والنوافذ التي لا تحتاج إلى سلّم، وإزالة الكلس من الحمام والدهون من المطبخ، مع مواد التنظيف. في حدود 6 ساعات.',
      excludes:
        'النوافذ المرتفعة، وغسل الزرابي والأرائك، والتنظيف بعد أشغال البناء، ونقل الأثاث الثقيل.',
      supplies: 'يحضر المهني المواد والأدوات. أخبره بأي حساسية لديك أو أسطح تحتاج إلى عناية خاصة.',
    },
    en: {
      name: 'Deep cleaning, products included',
      short_description: 'A 6-hour thorough clean, with products and equipment brought to you.',
      description:
        'The professional arrives with their own products and equipment and cleans your home thoroughly, from top to bottom: furniture, doors and skirting boards, then the kitchen, bathroom and floors. You have nothing to prepare.',
      includes:
        'All the regular cleaning, plus the outside of the cupboards, doors, skirting boards, windows that can be reached without a ladder, descaling the bathroom and degreasing the kitchen, products included. Up to 6 hours in total.',
      excludes:
        'High windows, washing carpets and sofas, cleaning after building work and moving heavy furniture.',
      supplies:
        'The professional brings the products and equipment. Tell them about any allergy or delicate surface.',
    },
    es: {
      name: 'Limpieza a fondo con productos incluidos',
      short_description: 'Paquete de 6 h a fondo, con productos y material incluidos.',
      description:
        'El profesional llega con sus productos y su material y limpia su vivienda a fondo, de arriba abajo: muebles, puertas y rodapiés, y después cocina, baño y suelos. Usted no tiene que preparar nada.',
      includes:
        'Toda la limpieza habitual, más el exterior de los armarios, las puertas, los rodapiés, las ventanas accesibles sin escalera, la eliminación de la cal del baño y de la grasa de la cocina, con los productos incluidos. Dentro del límite de las 6 horas.',
      excludes:
        'Las ventanas altas, el lavado de alfombras y sofás, la limpieza de fin de obra y el traslado de muebles pesados.',
      supplies:
        'El profesional lleva los productos y el material. Avísele de cualquier alergia o superficie delicada.',
    },
  },
]);
