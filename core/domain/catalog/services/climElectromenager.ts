/*
 * Supplies the bookable jobs for air conditioners, plus fault finding on household appliances, as
 * one exported list. Every record written out here carries PARTS_TERMS, and its excludes text
 * tells the customer in four languages that parts are charged separately, so the price stands for
 * the visit and labour. Maintenance is sold by the appliance, while the check, the gas refill and
 * the appliance diagnosis have no unit and say in their descriptions that the price covers one
 * device. The technicalVisit entry comes last in the array, and defineServices receives everything
 * in a single call at import.
 */
import { defineServices } from '../defineServices';
import { PARTS_TERMS } from '../terms';
import { technicalVisit } from './technicalVisit';

/**
 * In these four records the bounds follow the base price: min is 0.8 × base and max is 1.5 × base,
 * so 270 gives 216 and 405, and 220 gives 176 and 330. They are typed as literals, so a new base
 * needs both recalculated by hand. Only maintenance has a unit, up to 5 appliances, or 5 × 60 =
 * 300 minutes at the stated hour each. The check and the refill both point to maintenance by its
 * displayed name, so renaming it touches two excludes texts per language. The check is the one
 * record here without travel_fee_dh.
 */
export const climElectromenager = defineServices({ salon_available: false }, [
  {
    slug: 'clim-entretien',
    price: { base: 270, min: 216, max: 405 },
    unit: { label: 'appareil', max: 5 },
    minutes: 60,
    travel_fee_dh: 30,
    is_popular: true,
    terms: PARTS_TERMS,
    fr: {
      name: 'Entretien de climatiseur',
      short_description: 'Prix par appareil. 1 h chacun.',
      description:
        'Le professionnel protège le mur et le sol, lave les filtres, nettoie les unités intérieure et extérieure, vérifie l’écoulement de l’eau et contrôle le froid. Une unité correspond à un climatiseur mural de type split.',
      includes:
        'Le nettoyage des filtres, de l’unité intérieure et de l’unité extérieure accessible, le contrôle de l’évacuation d’eau et l’essai final.',
      excludes:
        'Le gaz et les pièces (en sus), la réparation d’une panne, les climatiseurs gainables ou de plafond et les unités extérieures inaccessibles sans nacelle.',
      supplies:
        'Le professionnel apporte ses outils et ses produits. Vous donnez accès à l’eau et à une prise.',
    },
    ar: {
      name: 'صيانة مكيف الهواء',
      short_description: 'الثمن لكل جهاز. ساعة واحدة لكل جهاز.',
      description:
        'يحمي المهني الجدار والأرضية، ويغسل المرشحات وينظف الوحدتين الداخلية والخارجية، ويتأكد من تصريف الماء ومن التبريد. الوحدة هي مكيف جداري واحد من نوع سبليت.',
      includes:
        'تنظيف المرشحات والوحدة الداخلية والوحدة الخارجية إذا كان الوصول إليها ممكنًا، وفحص تصريف الماء، والتجربة النهائية.',
      excludes:
        'الغاز وقطع الغيار (غير مشمولة في الثمن)، وإصلاح الأعطال، والمكيفات المركزية أو السقفية، والوحدات الخارجية التي لا يمكن الوصول إليها إلا برافعة.',
      supplies: 'يحضر المهني أدواته ومواده. وتوفر أنت الماء ومقبسًا كهربائيًا.',
    },
    en: {
      name: 'Air conditioner maintenance',
      short_description: 'Price per appliance. 1 h each.',
      description:
        'The professional protects the wall and floor, washes the filters, cleans the indoor and outdoor units, checks the water drain and the cooling. One unit is one wall-mounted split air conditioner.',
      includes:
        'Cleaning the filters, the indoor unit and the outdoor unit if it can be reached, checking the water drain and the final test.',
      excludes:
        'Gas and parts (charged separately), repairing a fault, ducted or ceiling units and outdoor units that can’t be reached without a lifting platform.',
      supplies:
        'The professional brings their tools and products. You give access to water and a power socket.',
    },
    es: {
      name: 'Mantenimiento de aire acondicionado',
      short_description: 'Precio por aparato. 1 h cada uno.',
      description:
        'El profesional protege la pared y el suelo, lava los filtros, limpia las unidades interior y exterior, y comprueba el desagüe y que enfría bien. Una unidad corresponde a un aire acondicionado de pared tipo split.',
      includes:
        'La limpieza de los filtros, de la unidad interior y de la exterior si es accesible, la comprobación del desagüe y la prueba final.',
      excludes:
        'El gas y las piezas (aparte), la reparación de averías, los equipos por conductos o de techo y las unidades exteriores inaccesibles sin plataforma.',
      supplies:
        'El profesional lleva sus herramientas y productos. Usted facilita el acceso al agua y a un enchufe.',
    },
  },
  {
    slug: 'clim-controle',
    price: { base: 120, min: 96, max: 180 },
    minutes: 30,
    terms: PARTS_TERMS,
    fr: {
      name: 'Contrôle de climatiseur',
      short_description: 'Vérification d’un climatiseur avant l’été ou en cas de doute. 30 min.',
      description:
        'Le professionnel met l’appareil en marche, mesure la température et la pression du gaz, écoute les bruits et vous dit si un entretien, une recharge ou une réparation est utile. Le prix couvre un climatiseur.',
      includes:
        'L’essai en marche, la mesure du froid, le contrôle de la pression du gaz et un conseil clair.',
      excludes:
        'Le gaz et les pièces (en sus), le nettoyage (choisissez « Entretien de climatiseur ») et les réparations.',
      supplies: 'Le professionnel apporte ses outils et ses appareils de mesure.',
    },
    ar: {
      name: 'فحص مكيف الهواء',
      short_description: 'التحقق من مكيف قبل الصيف أو عند الشك. 30 دقيقة.',
      description:
        'يشغل المهني الجهاز ويقيس الحرارة وضغط الغاز وينتبه إلى الأصوات، ثم يخبرك إن كان يحتاج إلى صيانة أو تعبئة أو إصلاح. يشمل الثمن مكيفًا واحدًا.',
      includes: 'تجربة التشغيل، وقياس التبريد، وفحص ضغط الغاز، ونصيحة واضحة.',
      excludes:
        'الغاز وقطع الغيار (غير مشمولة في الثمن)، والتنظيف (اختر «صيانة مكيف الهواء»)، والإصلاحات.',
      supplies: 'يحضر المهني أدواته وأجهزة القياس.',
    },
    en: {
      name: 'Air conditioner check',
      short_description: 'Check of one air conditioner before summer or if in doubt. 30 min.',
      description:
        'The professional runs the air conditioner, measures the temperature and gas pressure, listens for noises and tells you whether it needs maintenance, a refill or a repair. The price covers one air conditioner.',
      includes:
        'The running test, measuring the cooling, checking the gas pressure and clear advice.',
      excludes:
        'Gas and parts (charged separately), cleaning (choose “Air conditioner maintenance”) and repairs.',
      supplies: 'The professional brings their tools and measuring devices.',
    },
    es: {
      name: 'Revisión de aire acondicionado',
      short_description: 'Comprobación de un aparato antes del verano o en caso de duda. 30 min.',
      description:
        'El profesional pone en marcha el aparato, mide la temperatura y la presión del gas, escucha los ruidos y le dice si necesita mantenimiento, recarga o reparación. El precio cubre un aire acondicionado.',
      includes:
        'La prueba en marcha, la medición del frío, la comprobación de la presión del gas y un consejo claro.',
      excludes:
        'El gas y las piezas (aparte), la limpieza (elija «Mantenimiento de aire acondicionado») y las reparaciones.',
      supplies: 'El profesional lleva sus herramientas y aparatos de medida.',
    },
  },
  {
    slug: 'clim-recharge',
    price: { base: 220, min: 176, max: 330 },
    minutes: 45,
    travel_fee_dh: 30,
    terms: PARTS_TERMS,
    fr: {
      name: 'Recharge de gaz de climatiseur',
      short_description: 'Remise à niveau du gaz d’un climatiseur qui refroidit mal. 45 min.',
      description:
        'Le professionnel mesure la pression, cherche une fuite visible, complète le gaz, puis vérifie que l’air sort bien froid. Le prix couvre la main-d’œuvre pour un climatiseur.',
      includes:
        'Le contrôle de la pression, la recherche d’une fuite visible, la recharge et l’essai final.',
      excludes:
        'Le gaz et les pièces (en sus), la réparation d’une fuite et le nettoyage de l’appareil (choisissez « Entretien de climatiseur »).',
      supplies:
        'Le professionnel apporte ses outils et le gaz adapté, dont il vous annonce le prix avant la recharge.',
    },
    ar: {
      name: 'تعبئة غاز المكيف',
      short_description: 'إكمال غاز مكيف لا يبرد جيدًا. 45 دقيقة.',
      description:
        'يقيس المهني الضغط ويبحث عن تسرب ظاهر ويكمل الغاز، ثم يتأكد من خروج هواء بارد. يشمل الثمن اليد العاملة لمكيف واحد.',
      includes: 'فحص الضغط، والبحث عن تسرب ظاهر، والتعبئة، والتجربة النهائية.',
      excludes:
        'الغاز وقطع الغيار (غير مشمولة في الثمن)، وإصلاح التسرب، وتنظيف الجهاز (اختر «صيانة مكيف الهواء»).',
      supplies: 'يحضر المهني أدواته والغاز المناسب، ويخبرك بثمنه قبل التعبئة.',
    },
    en: {
      name: 'Air conditioner gas refill',
      short_description: 'Gas top-up for one air conditioner that cools poorly. 45 min.',
      description:
        'The professional measures the pressure, looks for a visible leak, tops up the gas, then checks that the air comes out cold. The price covers the labour for one air conditioner.',
      includes: 'Checking the pressure, looking for a visible leak, the refill and the final test.',
      excludes:
        'Gas and parts (charged separately), repairing a leak and cleaning the unit (choose “Air conditioner maintenance”).',
      supplies:
        'The professional brings their tools and the right gas, and tells you its price before the refill.',
    },
    es: {
      name: 'Recarga de gas de aire acondicionado',
      short_description: 'Recarga del gas de un aparato que enfría mal. 45 min.',
      description:
        'El profesional mide la presión, busca una fuga visible, completa el gas y comprueba que el aire sale frío. El precio cubre la mano de obra para un aire acondicionado.',
      includes:
        'La comprobación de la presión, la búsqueda de una fuga visible, la recarga y la prueba final.',
      excludes:
        'El gas y las piezas (aparte), la reparación de una fuga y la limpieza del aparato (elija «Mantenimiento de aire acondicionado»).',
      supplies:
        'El profesional lleva sus herramientas y el gas adecuado, y le dice su precio antes de la recarga.',
    },
  },
  {
    slug: 'electromenager-diagnostic',
    price: { base: 130, min: 104, max: 195 },
    minutes: 60,
    travel_fee_dh: 30,
    terms: PARTS_TERMS,
    fr: {
      name: 'Diagnostic électroménager',
      short_description: 'Recherche de la panne d’un appareil et prix de la réparation. 1 h.',
      description:
        'Le professionnel essaie l’appareil, trouve la panne et vous dit si la réparation vaut la peine, avec son prix. Le prix couvre un appareil : lave-linge, lave-vaisselle, réfrigérateur, four ou plaque de cuisson.',
      includes:
        'L’essai de l’appareil, la recherche de la panne, le prix de la réparation et les petits réglages faits sur place.',
      excludes:
        'La réparation et les pièces (en sus), les appareils sous garantie et le transport en atelier.',
      supplies:
        'Le professionnel apporte ses outils et ses appareils de mesure. Préparez, si possible, la marque et le modèle de l’appareil.',
    },
    ar: {
      name: 'تشخيص الأجهزة المنزلية',
      short_description: 'البحث عن عطل جهاز وتحديد ثمن إصلاحه. ساعة واحدة.',
      description:
        'يجرب المهني الجهاز ويجد العطل ويخبرك إن كان الإصلاح يستحق، مع ثمنه. يشمل الثمن جهازًا واحدًا: غسالة ملابس أو غسالة أوانٍ أو ثلاجة أو فرن أو موقد.',
      includes:
        'تجربة الجهاز، والبحث عن العطل، وثمن الإصلاح، والتعديلات الصغيرة التي تُنجز في عين المكان.',
      excludes:
        'الإصلاح وقطع الغيار (غير مشمولة في الثمن)، والأجهزة التي لا تزال تحت الضمان، والنقل إلى الورشة.',
      supplies: 'يحضر المهني أدواته وأجهزة القياس. حضّر، إن أمكن، علامة الجهاز وطرازه.',
    },
    en: {
      name: 'Appliance diagnosis',
      short_description: 'Finding the fault in one appliance and the price to repair it. 1 h.',
      description:
        'The professional tests the appliance, finds the fault and tells you whether the repair is worth it, with its price. The price covers one appliance: a washing machine, dishwasher, fridge, oven or hob.',
      includes:
        'Testing the appliance, finding the fault, the price of the repair and small adjustments made on the spot.',
      excludes:
        'The repair and parts (charged separately), appliances under warranty and transport to a workshop.',
      supplies:
        'The professional brings their tools and measuring devices. If you can, have the make and model ready.',
    },
    es: {
      name: 'Diagnóstico de electrodomésticos',
      short_description: 'Búsqueda de la avería de un aparato y precio de la reparación. 1 h.',
      description:
        'El profesional prueba el aparato, encuentra la avería y le dice si merece la pena repararlo, con su precio. El precio cubre un aparato: lavadora, lavavajillas, frigorífico, horno o placa de cocina.',
      includes:
        'La prueba del aparato, la búsqueda de la avería, el precio de la reparación y los pequeños ajustes hechos en el momento.',
      excludes:
        'La reparación y las piezas (aparte), los aparatos en garantía y el transporte al taller.',
      supplies:
        'El profesional lleva sus herramientas y aparatos de medida. Si puede, tenga a mano la marca y el modelo del aparato.',
    },
  },
  technicalVisit('clim-visite-technique', 4),
]);
