/*
 * Defines the electrical jobs on offer: repairing a simple fault, fitting lights, fitting sockets
 * or switches, and a full inspection with a written report. Two kinds of pricing sit side by side:
 * lights and sockets are counted in units, whereas the repair and the inspection are fixed blocks
 * of time whose texts state the limit, one hour and two hours. All four records share PARTS_TERMS
 * and hold their own wording for each of the four languages. They are joined by an entry from
 * technicalVisit and passed through defineServices to form the exported value.
 */
import { defineServices } from '../defineServices';
import { PARTS_TERMS } from '../terms';
import { technicalVisit } from './technicalVisit';

/**
 * The repair, light and socket records share the price 130, with 104 = 0.8 × 130 and 195 = 1.5 ×
 * 130. The inspection, marked isUnsurveyed, does not keep those ratios: 450 runs from 350 to 700.
 * At the unit limits, 6 lights take 6 × 30 = 180 minutes and 8 sockets take 240. The time limits
 * are repeated in prose, so raising the inspection above 120 minutes means editing both
 * short_description and includes in every language. The repair's excludes text quotes the
 * inspection's displayed name, not its slug electricite-premium, so the two must be reworded
 * together.
 */
export const electricite = defineServices({ salon_available: false }, [
  {
    slug: 'electricite-depannage',
    price: { base: 130, min: 104, max: 195 },
    minutes: 60,
    is_popular: true,
    terms: PARTS_TERMS,
    fr: {
      name: 'Dépannage électrique',
      short_description: 'Recherche et réparation d’une panne simple. 1 h.',
      description:
        'Le professionnel coupe le courant, cherche la panne depuis le tableau, répare ce qui peut l’être sur place et remet l’installation sous tension en toute sécurité. Le prix couvre une panne simple : prise, interrupteur, disjoncteur ou éclairage.',
      includes:
        'La recherche de la panne, la réparation simple ou le remplacement d’un élément, et l’essai final. Dans la limite d’une heure.',
      excludes:
        'Les pièces (en sus), le remplacement du tableau, la création d’un circuit et les pannes du réseau public. Pour un contrôle complet, choisissez « Diagnostic électrique avec rapport écrit ».',
      supplies:
        'Le professionnel apporte ses outils et ses appareils de mesure. Les pièces sont achetées avec votre accord.',
    },
    ar: {
      name: 'إصلاح عطل كهربائي',
      short_description: 'البحث عن عطل بسيط وإصلاحه. ساعة واحدة.',
      description:
        'يقطع المهني التيار ويبحث عن العطل انطلاقًا من لوحة الكهرباء، ويصلح ما يمكن إصلاحه في عين المكان، ثم يعيد التيار بأمان. يشمل الثمن عطلًا بسيطًا واحدًا: مقبس أو مفتاح أو قاطع أو إنارة.',
      includes:
        'البحث عن العطل، والإصلاح البسيط أو تغيير عنصر واحد، والتجربة النهائية. في حدود ساعة واحدة.',
      excludes:
        'قطع الغيار (غير مشمولة في الثمن)، وتغيير لوحة الكهرباء، وإنشاء دائرة جديدة، وأعطال الشبكة العمومية. لفحص كامل، اختر «تشخيص كهربائي مع تقرير مكتوب».',
      supplies: 'يحضر المهني أدواته وأجهزة القياس. وتُشترى قطع الغيار بموافقتك.',
    },
    en: {
      name: 'Electrical repair',
      short_description: 'Finding and repairing one simple fault. 1 h.',
      description:
        'The professional switches off the power, traces the fault from the fuse board, repairs what can be repaired on the spot and safely restores the power. The price covers one simple fault: a socket, switch, circuit breaker or light.',
      includes:
        'Finding the fault, a simple repair or replacing one item, and the final test. Up to one hour in total.',
      excludes:
        'Parts (charged separately), replacing the fuse board, adding a circuit and faults in the public network. For a full check, choose “Electrical inspection with written report”.',
      supplies:
        'The professional brings their tools and measuring devices. Parts are bought with your consent.',
    },
    es: {
      name: 'Reparación de avería eléctrica',
      short_description: 'Búsqueda y reparación de una avería sencilla. 1 h.',
      description:
        'El profesional corta la corriente, busca la avería desde el cuadro eléctrico, repara lo que se pueda en el momento y restablece la corriente con seguridad. El precio cubre una avería sencilla: enchufe, interruptor, disyuntor o iluminación.',
      includes:
        'La búsqueda de la avería, la reparación sencilla o el cambio de un elemento y la prueba final. Dentro del límite de una hora.',
      excludes:
        'Las piezas (aparte), el cambio del cuadro eléctrico, la creación de un circuito y las averías de la red pública. Para una revisión completa, elija «Diagnóstico eléctrico con informe escrito».',
      supplies:
        'El profesional lleva sus herramientas y aparatos de medida. Las piezas se compran con su acuerdo.',
    },
  },
  {
    slug: 'electricite-luminaire',
    price: { base: 130, min: 104, max: 195 },
    unit: { label: 'luminaire', max: 6 },
    minutes: 30,
    terms: PARTS_TERMS,
    fr: {
      name: 'Pose de luminaire',
      short_description: 'Prix par luminaire, fourni par vous. 30 min chacun.',
      description:
        'Le professionnel coupe le courant, démonte l’ancien luminaire s’il y en a un, fixe et raccorde le vôtre, puis l’essaie. Une unité correspond à un luminaire que vous fournissez : plafonnier, applique ou suspension.',
      includes:
        'La dépose de l’ancien luminaire, la fixation, le raccordement à une arrivée existante et l’essai.',
      excludes:
        'Le luminaire et les ampoules, les chevilles spéciales (en sus), le passage de nouveaux câbles, les lustres lourds et les plafonds de plus de 3 m.',
      supplies:
        'Vous fournissez les luminaires et les ampoules. Le professionnel apporte ses outils, son escabeau et les fixations courantes.',
    },
    ar: {
      name: 'تركيب مصباح',
      short_description: 'الثمن لكل مصباح توفره أنت. 30 دقيقة لكل واحد.',
      description:
        'يقطع المهني التيار ويفك المصباح القديم إن وُجد، ويثبت مصباحك ويوصله بالكهرباء ثم يجربه. الوحدة هي مصباح واحد توفره أنت: مصباح سقف أو جدار أو مصباح معلق.',
      includes: 'فك المصباح القديم، والتثبيت، والتوصيل بمأخذ موجود، والتجربة.',
      excludes:
        'المصباح واللمبات، والمثبتات الخاصة (غير مشمولة في الثمن)، ومد أسلاك جديدة، والثريات الثقيلة، والأسقف التي يتجاوز ارتفاعها 3 أمتار.',
      supplies: 'توفر أنت المصابيح واللمبات. ويحضر المهني أدواته وسلّمه والمثبتات الشائعة.',
    },
    en: {
      name: 'Light fitting installation',
      short_description: 'Price per light fitting, supplied by you. 30 min each.',
      description:
        'The professional switches off the power, removes the old light fitting if there is one, fixes and connects yours, then tests it. One unit is one light fitting that you supply: a ceiling, wall or hanging light.',
      includes:
        'Removing the old light fitting, fixing the new one, connecting it to an existing supply and testing it.',
      excludes:
        'The light fitting and bulbs, special wall plugs (charged separately), running new cables, heavy chandeliers and ceilings above 3 m.',
      supplies:
        'You provide the light fittings and bulbs. The professional brings their tools, a stepladder and common fixings.',
    },
    es: {
      name: 'Instalación de lámpara',
      short_description: 'Precio por lámpara, que usted proporciona. 30 min cada una.',
      description:
        'El profesional corta la corriente, desmonta la lámpara antigua si la hay, fija y conecta la suya y la prueba. Una unidad corresponde a una lámpara que usted proporciona: plafón, aplique o lámpara colgante.',
      includes:
        'La retirada de la lámpara antigua, la fijación, la conexión a una toma existente y la prueba.',
      excludes:
        'La lámpara y las bombillas, los tacos especiales (aparte), el tendido de cables nuevos, las arañas pesadas y los techos de más de 3 m.',
      supplies:
        'Usted aporta las lámparas y las bombillas. El profesional lleva sus herramientas, su escalera y las fijaciones más comunes.',
    },
  },
  {
    slug: 'electricite-prise',
    price: { base: 130, min: 104, max: 195 },
    unit: { label: 'point', max: 8 },
    minutes: 30,
    terms: PARTS_TERMS,
    fr: {
      name: 'Installation de prise ou interrupteur',
      short_description: 'Prix par point, sur un circuit existant. 30 min chacun.',
      description:
        'Le professionnel coupe le courant, pose ou remplace la prise ou l’interrupteur, vérifie le serrage des fils et l’essaie. Une unité correspond à une prise ou un interrupteur, sur un circuit existant.',
      includes:
        'La dépose de l’ancien appareillage, la pose et le raccordement du nouveau, et l’essai.',
      excludes:
        'La prise ou l’interrupteur (en sus), la création d’un circuit, les saignées dans les murs et la reprise de peinture.',
      supplies:
        'Vous fournissez les prises et interrupteurs, ou le professionnel les achète avec votre accord. Il apporte ses outils.',
    },
    ar: {
      name: 'تركيب مقبس أو مفتاح كهربائي',
      short_description: 'الثمن لكل نقطة، على دائرة موجودة. 30 دقيقة لكل واحدة.',
      description:
        'يقطع المهني التيار ويركب المقبس أو المفتاح أو يغيره، ويتأكد من شد الأسلاك ثم يجربه. الوحدة هي مقبس أو مفتاح واحد على دائرة كهربائية موجودة.',
      includes: 'فك القطعة القديمة، وتركيب الجديدة وتوصيلها، والتجربة.',
      excludes:
        'المقبس أو المفتاح (غير مشمول في الثمن)، وإنشاء دائرة جديدة، وحفر الجدران، وإعادة الصباغة.',
      supplies: 'توفر أنت المقابس والمفاتيح، أو يشتريها المهني بموافقتك. ويحضر هو أدواته.',
    },
    en: {
      name: 'Socket or switch installation',
      short_description: 'Price per point, on an existing circuit. 30 min each.',
      description:
        'The professional switches off the power, fits or replaces the socket or switch, checks that the wires are tight and tests it. One unit is one socket or switch on an existing circuit.',
      includes:
        'Removing the old socket or switch, fitting and connecting the new one, and the test.',
      excludes:
        'The socket or switch (charged separately), adding a circuit, cutting channels in walls and repainting.',
      supplies:
        'You provide the sockets and switches, or the professional buys them with your consent. They bring their tools.',
    },
    es: {
      name: 'Instalación de enchufe o interruptor',
      short_description: 'Precio por punto, en un circuito existente. 30 min cada uno.',
      description:
        'El profesional corta la corriente, instala o cambia el enchufe o el interruptor, comprueba que los cables están bien apretados y lo prueba. Una unidad corresponde a un enchufe o un interruptor en un circuito existente.',
      includes:
        'La retirada del mecanismo antiguo, la instalación y conexión del nuevo y la prueba.',
      excludes:
        'El enchufe o el interruptor (aparte), la creación de un circuito, las rozas en las paredes y los retoques de pintura.',
      supplies:
        'Usted aporta los enchufes e interruptores, o el profesional los compra con su acuerdo. Él lleva sus herramientas.',
    },
  },
  {
    slug: 'electricite-premium',
    price: { base: 450, min: 350, max: 700 },
    isUnsurveyed: true,
    minutes: 120,
    terms: PARTS_TERMS,
    fr: {
      name: 'Diagnostic électrique avec rapport écrit',
      short_description: 'Contrôle complet du logement et rapport écrit. 2 h.',
      description:
        'Le professionnel contrôle le tableau, la terre, les prises et l’éclairage pièce par pièce, puis vous remet un rapport écrit : ce qui est sûr, ce qui est dangereux et les travaux à prévoir par ordre d’urgence.',
      includes:
        'Le contrôle du tableau et de la terre, les mesures sur les prises et l’éclairage accessibles, et le rapport écrit. Dans la limite des 2 heures.',
      excludes:
        'Les réparations et les pièces (en sus), l’ouverture des murs et les attestations officielles de conformité.',
      supplies: 'Le professionnel apporte ses outils et ses appareils de mesure.',
    },
    ar: {
      name: 'تشخيص كهربائي مع تقرير مكتوب',
      short_description: 'فحص كامل للمنزل مع تقرير مكتوب. ساعتان.',
      description:
        'يفحص المهني لوحة الكهرباء والتأريض والمقابس والإنارة غرفة بعد غرفة، ثم يسلمك تقريرًا مكتوبًا: ما هو آمن، وما هو خطير، والأشغال المطلوبة حسب درجة الاستعجال.',
      includes:
        'فحص اللوحة والتأريض، وقياس المقابس والإنارة التي يمكن الوصول إليها، والتقرير المكتوب. في حدود ساعتين.',
      excludes:
        'الإصلاحات وقطع الغيار (غير مشمولة في الثمن)، وفتح الجدران، وشهادات المطابقة الرسمية.',
      supplies: 'يحضر المهني أدواته وأجهزة القياس.',
    },
    en: {
      name: 'Electrical inspection with written report',
      short_description: 'Full check of your home and a written report. 2 h.',
      description:
        'The professional checks the fuse board, earthing, sockets and lights room by room, then gives you a written report: what is safe, what is dangerous and the work to plan, most urgent first.',
      includes:
        'Checking the fuse board and earthing, measuring the sockets and lights that can be reached, and the written report. Up to 2 hours in total.',
      excludes:
        'Repairs and parts (charged separately), opening walls and official certificates of conformity.',
      supplies: 'The professional brings their tools and measuring devices.',
    },
    es: {
      name: 'Diagnóstico eléctrico con informe escrito',
      short_description: 'Revisión completa de la vivienda e informe escrito. 2 h.',
      description:
        'El profesional revisa el cuadro eléctrico, la toma de tierra, los enchufes y la iluminación habitación por habitación, y le entrega un informe escrito: lo que es seguro, lo que es peligroso y los trabajos necesarios, por orden de urgencia.',
      includes:
        'La revisión del cuadro y de la toma de tierra, las mediciones en los enchufes y luces accesibles y el informe escrito. Dentro del límite de las 2 horas.',
      excludes:
        'Las reparaciones y las piezas (aparte), la apertura de paredes y los certificados oficiales de conformidad.',
      supplies: 'El profesional lleva sus herramientas y aparatos de medida.',
    },
  },
  technicalVisit('electricite-visite-technique', 0),
]);
