/*
 * Describes the car washes as data, from a quick exterior wash to a detailed one, and passes them
 * to defineServices while the module loads. The first four form a ladder: the excludes text of
 * each of the first three names the next step up, and the includes texts of the third and fourth
 * build on the level below. A change to what one level covers therefore alters what the levels
 * above it promise. The supplies wording is the same for all five and is held once per language,
 * while the other texts are written out in each entry.
 */
import { defineServices } from '../defineServices';
import { GENERAL_TERMS } from '../terms';

/**
 * One supplies sentence per language, read by each wash as SUPPLIES.fr, SUPPLIES.ar, SUPPLIES.en
 * or SUPPLIES.es inside the matching language block. An edit here changes all five washes at once,
 * so a wash with different needs should get its own text in its entry instead. Keep the four
 * versions equal in meaning: water, a power socket and space around the car are asked for only at
 * the customer's place. The constant has to stay above the defineServices call, because that
 * call's arguments are evaluated at load time and reading a const before its declaration throws.
 */
const SUPPLIES = {
  fr: 'Le professionnel apporte son matériel et ses produits. À domicile, vous lui donnez accès à un point d’eau, à une prise électrique et à un espace autour de la voiture.',
  ar: 'يحضر المهني أدواته ومواده. وفي منزلك، توفر له مصدر ماء ومقبسًا كهربائيًا ومساحة حول السيارة.',
  en: 'The professional brings their equipment and products. At your place, you provide a water tap, a power socket and space around the car.',
  es: 'El profesional lleva su material y sus productos. A domicilio, usted le facilita una toma de agua, un enchufe y espacio alrededor del coche.',
};

/**
 * Slugs and displayed names do not line up: “Premium wash” is the slug lavage-plus, while
 * lavage-premium is shown as “Detailed wash with care”, and “Standard wash” is lavage-complet. The
 * excludes texts point to other washes by displayed name, so follow the name, not the slug, when
 * editing them. The middle three prices use 80% and 150% of base, such as 100 giving 80 and 150.
 * The last, flagged isUnsurveyed, departs from that: 350 would give 280 and 525, but it has 250
 * and 550. Minutes are repeated in each short_description, 90 as 1 h 30.
 */
export const lavageAuto = defineServices({ salon_available: true }, [
  {
    slug: 'lavage-exterieur',
    // A range of its own, wider than the usual share of the average.
    price: { base: 70, min: 40, max: 100 },
    minutes: 30,
    travel_fee_dh: 20,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Lavage extérieur',
      short_description: 'Carrosserie, vitres et jantes lavées à la main. 30 min.',
      description:
        'Le professionnel rince la voiture, la lave à la main avec un shampoing adapté, nettoie les jantes, puis la sèche pour éviter les traces.',
      includes: 'La carrosserie, les vitres extérieures, les jantes et le séchage.',
      excludes:
        'L’intérieur (choisissez « Lavage standard »), le moteur, la cire et les taches de goudron.',
      supplies: SUPPLIES.fr,
    },
    ar: {
      name: 'غسل خارجي',
      short_description: 'غسل الهيكل والزجاج والجنوط باليد. 30 دقيقة.',
      description:
        'يشطف المهني السيارة ويغسلها باليد بشامبو مناسب، وينظف الجنوط، ثم يجففها حتى لا تبقى آثار.',
      includes: 'الهيكل، والزجاج من الخارج، والجنوط، والتجفيف.',
      excludes: 'الداخل (اختر «غسل عادي»)، والمحرك، والشمع، وبقع الزفت.',
      supplies: SUPPLIES.ar,
    },
    en: {
      name: 'Exterior wash',
      short_description: 'Bodywork, windows and wheels washed by hand. 30 min.',
      description:
        'The professional rinses the car, washes it by hand with a suitable shampoo, cleans the wheels, then dries it so that no marks are left.',
      includes: 'The bodywork, outside windows, wheels and drying.',
      excludes: 'The inside (choose “Standard wash”), the engine, wax and tar stains.',
      supplies: SUPPLIES.en,
    },
    es: {
      name: 'Lavado exterior',
      short_description: 'Carrocería, cristales y llantas lavados a mano. 30 min.',
      description:
        'El profesional aclara el coche, lo lava a mano con un champú adecuado, limpia las llantas y lo seca para que no queden marcas.',
      includes: 'La carrocería, los cristales por fuera, las llantas y el secado.',
      excludes:
        'El interior (elija «Lavado estándar»), el motor, la cera y las manchas de alquitrán.',
      supplies: SUPPLIES.es,
    },
  },
  {
    slug: 'lavage-complet',
    price: { base: 70, min: 56, max: 105 },
    minutes: 45,
    travel_fee_dh: 20,
    is_popular: true,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Lavage standard',
      short_description: 'Extérieur lavé et intérieur aspiré. 45 min.',
      description:
        'Le professionnel lave et sèche l’extérieur, puis aspire l’habitacle et dépoussière le tableau de bord.',
      includes:
        'La carrosserie, les jantes, les vitres, l’aspirateur dans l’habitacle et le dépoussiérage du tableau de bord.',
      excludes:
        'Le coffre, les taches sur les sièges, la cire et le moteur. Pour un intérieur plus soigné, choisissez « Lavage premium ».',
      supplies: SUPPLIES.fr,
    },
    ar: {
      name: 'غسل عادي',
      short_description: 'غسل من الخارج وتنظيف الداخل بالمكنسة الكهربائية. 45 دقيقة.',
      description:
        'يغسل المهني السيارة من الخارج ويجففها، ثم ينظف المقصورة بالمكنسة الكهربائية ويمسح الغبار عن لوحة القيادة.',
      includes: 'الهيكل، والجنوط، والزجاج، وتنظيف المقصورة بالمكنسة، ومسح لوحة القيادة.',
      excludes: 'الصندوق، وبقع المقاعد، والشمع، والمحرك. لعناية أكبر بالداخل، اختر «غسل ممتاز».',
      supplies: SUPPLIES.ar,
    },
    en: {
      name: 'Standard wash',
      short_description: 'Outside washed and inside vacuumed. 45 min.',
      description:
        'The professional washes and dries the outside, then vacuums the inside and dusts the dashboard.',
      includes: 'The bodywork, wheels, windows, vacuuming inside and dusting the dashboard.',
      excludes:
        'The boot, stains on the seats, wax and the engine. For more care inside, choose “Premium wash”.',
      supplies: SUPPLIES.en,
    },
    es: {
      name: 'Lavado estándar',
      short_description: 'Exterior lavado e interior aspirado. 45 min.',
      description:
        'El profesional lava y seca el exterior, aspira el habitáculo y quita el polvo del salpicadero.',
      includes:
        'La carrocería, las llantas, los cristales, el aspirado del habitáculo y la limpieza del polvo del salpicadero.',
      excludes:
        'El maletero, las manchas de los asientos, la cera y el motor. Para un interior más cuidado, elija «Lavado premium».',
      supplies: SUPPLIES.es,
    },
  },
  {
    slug: 'lavage-plus',
    price: { base: 100, min: 80, max: 150 },
    minutes: 60,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Lavage premium',
      short_description: 'Lavage complet, plastiques nettoyés et coffre aspiré. 1 h.',
      description:
        'Le professionnel lave l’extérieur à la main, aspire l’habitacle et le coffre, nettoie les plastiques et les vitres à l’intérieur, puis fait briller les pneus.',
      includes:
        'Tout le lavage standard, plus le coffre, les tapis, les plastiques, les entrées de portes et les pneus.',
      excludes:
        'Le shampoing des sièges, la cire et le moteur. Pour une cire, choisissez « Lavage pro ».',
      supplies: SUPPLIES.fr,
    },
    ar: {
      name: 'غسل ممتاز',
      short_description: 'غسل كامل مع تنظيف الأجزاء البلاستيكية والصندوق. ساعة واحدة.',
      description:
        'يغسل المهني السيارة من الخارج باليد، وينظف المقصورة والصندوق بالمكنسة الكهربائية، وينظف الأجزاء البلاستيكية والزجاج من الداخل، ثم يلمع الإطارات.',
      includes:
        'كل ما في الغسل العادي، إضافة إلى الصندوق والسجاد والأجزاء البلاستيكية وعتبات الأبواب والإطارات.',
      excludes: 'غسل المقاعد بالشامبو، والشمع، والمحرك. للحصول على الشمع، اختر «غسل احترافي».',
      supplies: SUPPLIES.ar,
    },
    en: {
      name: 'Premium wash',
      short_description: 'Full wash with plastics cleaned and boot vacuumed. 1 h.',
      description:
        'The professional washes the outside by hand, vacuums the inside and the boot, cleans the plastics and inside windows, then shines the tyres.',
      includes:
        'Everything in the standard wash, plus the boot, mats, plastics, door sills and tyres.',
      excludes: 'Shampooing the seats, wax and the engine. For wax, choose “Pro wash”.',
      supplies: SUPPLIES.en,
    },
    es: {
      name: 'Lavado premium',
      short_description: 'Lavado completo, con plásticos limpios y maletero aspirado. 1 h.',
      description:
        'El profesional lava el exterior a mano, aspira el habitáculo y el maletero, limpia los plásticos y los cristales por dentro y da brillo a los neumáticos.',
      includes:
        'Todo el lavado estándar, más el maletero, las alfombrillas, los plásticos, los marcos de las puertas y los neumáticos.',
      excludes:
        'El lavado de asientos con champú, la cera y el motor. Para la cera, elija «Lavado pro».',
      supplies: SUPPLIES.es,
    },
  },
  {
    slug: 'lavage-pro',
    price: { base: 150, min: 120, max: 225 },
    minutes: 90,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Lavage pro',
      short_description: 'Intérieur et extérieur en profondeur, cire comprise. 1 h 30.',
      description:
        'Le professionnel lave et décontamine la carrosserie, pose une cire de protection, puis nettoie l’intérieur en détail, jusqu’aux grilles d’aération.',
      includes:
        'Tout le lavage premium, plus les traces d’insectes et de goudron, la cire et les petites taches sur les sièges.',
      excludes: 'Le shampoing complet des sièges, le polissage des rayures et le moteur.',
      supplies: SUPPLIES.fr,
    },
    ar: {
      name: 'غسل احترافي',
      short_description: 'تنظيف عميق من الداخل والخارج مع الشمع. ساعة ونصف.',
      description:
        'يغسل المهني الهيكل ويزيل ما علق به، ويضع شمعًا واقيًا، ثم ينظف الداخل بالتفصيل حتى فتحات التهوية.',
      includes:
        'كل ما في الغسل الممتاز، إضافة إلى آثار الحشرات والزفت، والشمع، والبقع الصغيرة على المقاعد.',
      excludes: 'غسل المقاعد بالكامل بالشامبو، وتلميع الخدوش، والمحرك.',
      supplies: SUPPLIES.ar,
    },
    en: {
      name: 'Pro wash',
      short_description: 'Thorough clean inside and outside, wax included. 1 h 30.',
      description:
        'The professional washes the bodywork and removes stuck-on dirt, applies a protective wax, then cleans the inside in detail, right down to the air vents.',
      includes:
        'Everything in the premium wash, plus insect and tar marks, wax and small stains on the seats.',
      excludes: 'Full shampooing of the seats, polishing out scratches and the engine.',
      supplies: SUPPLIES.en,
    },
    es: {
      name: 'Lavado pro',
      short_description: 'Interior y exterior a fondo, con cera incluida. 1 h 30.',
      description:
        'El profesional lava la carrocería y elimina la suciedad incrustada, aplica una cera protectora y limpia el interior en detalle, hasta las rejillas de ventilación.',
      includes:
        'Todo el lavado premium, más los restos de insectos y alquitrán, la cera y las manchas pequeñas de los asientos.',
      excludes: 'El lavado completo de los asientos con champú, el pulido de arañazos y el motor.',
      supplies: SUPPLIES.es,
    },
  },
  {
    slug: 'lavage-premium',
    price: { base: 350, min: 250, max: 550 },
    isUnsurveyed: true,
    minutes: 120,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Lavage détaillé avec soin',
      short_description: 'Nettoyage minutieux, sièges shampouinés et cire. 2 h.',
      description:
        'Le professionnel reprend la voiture zone par zone : carrosserie lavée et cirée à la main, sièges et tapis shampouinés, cuirs nourris, plastiques et joints traités au pinceau.',
      includes:
        'Le lavage et la cire à la main, le shampoing des sièges et des tapis, le soin des cuirs et des plastiques et les vitres des deux côtés.',
      excludes:
        'Le polissage des rayures, la réparation de la peinture ou des sièges et le moteur.',
      supplies: SUPPLIES.fr,
    },
    ar: {
      name: 'غسل دقيق بعناية',
      short_description: 'تنظيف دقيق مع غسل المقاعد بالشامبو والشمع. ساعتان.',
      description:
        'يعتني المهني بالسيارة جزءًا بعد جزء: غسل الهيكل وتشميعه باليد، وغسل المقاعد والسجاد بالشامبو، وتغذية الجلد، وتنظيف الأجزاء البلاستيكية والحواف بالفرشاة.',
      includes:
        'الغسل والشمع باليد، وغسل المقاعد والسجاد بالشامبو، والعناية بالجلد والأجزاء البلاستيكية، والزجاج من الجهتين.',
      excludes: 'تلميع الخدوش، وإصلاح الصباغة أو المقاعد، والمحرك.',
      supplies: SUPPLIES.ar,
    },
    en: {
      name: 'Detailed wash with care',
      short_description: 'Meticulous clean, with shampooed seats and wax. 2 h.',
      description:
        'The professional goes over the car area by area: bodywork washed and waxed by hand, seats and mats shampooed, leather nourished, plastics and seals cleaned with a brush.',
      includes:
        'Hand washing and waxing, shampooing the seats and mats, care of leather and plastics, and windows on both sides.',
      excludes: 'Polishing out scratches, repairing paint or seats, and the engine.',
      supplies: SUPPLIES.en,
    },
    es: {
      name: 'Lavado detallado con mimo',
      short_description: 'Limpieza minuciosa, con champú en los asientos y cera. 2 h.',
      description:
        'El profesional repasa el coche zona por zona: carrocería lavada y encerada a mano, asientos y alfombrillas lavados con champú, cueros nutridos, plásticos y juntas limpiados con pincel.',
      includes:
        'El lavado y la cera a mano, el champú en asientos y alfombrillas, el cuidado de cueros y plásticos y los cristales por ambos lados.',
      excludes: 'El pulido de arañazos, la reparación de la pintura o de los asientos y el motor.',
      supplies: SUPPLIES.es,
    },
  },
]);
