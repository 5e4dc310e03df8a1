/*
 * Builds the plumbing part of the catalogue as plain data: four services written out here and a
 * fifth made by `technicalVisit`, all handed to `defineServices` in one call when the module
 * loads. Each written draft pairs figures (price range, minutes) with customer text in French,
 * Arabic, English and Spanish, and takes its payment wording from the shared `PARTS_TERMS`. The
 * visit brings its own price, texts and terms, so this list gives it only a slug and a position.
 * Nothing links the figures to the prose, so the two have to be changed together.
 */
import { defineServices } from '../defineServices';
import { PARTS_TERMS } from '../terms';
import { technicalVisit } from './technicalVisit';

/**
 * In each written draft `base` lies between `min` and `max`: 160 ≤ 200 ≤ 300 for the first three,
 * 300 ≤ 400 ≤ 600 for the premium one. `minutes` is repeated by hand in the texts: 60 appears as
 * “1 h” in each short description, and 90 as “1 h 30” in both `short_description` and `includes`,
 * so a new duration means editing every language. The leak's `excludes` sends customers to the
 * visit by its displayed name, which must match the `name` set in `technicalVisit`. The visit
 * passes 0 as `sort_order`; the other drafts set none.
 */
export const plomberie = defineServices({ salon_available: false }, [
  {
    slug: 'plomberie-fuite',
    price: { base: 200, min: 160, max: 300 },
    minutes: 60,
    is_popular: true,
    terms: PARTS_TERMS,
    fr: {
      name: 'Réparation de fuite',
      short_description: 'Réparation d’une fuite visible et accessible. 1 h.',
      description:
        'Le professionnel coupe l’eau, repère l’origine de la fuite, la répare, puis vérifie avec vous que tout est sec. Le prix couvre une fuite visible sur un robinet, un raccord, un siphon ou une chasse d’eau.',
      includes:
        'La recherche de la fuite visible, le remplacement d’un joint ou le resserrage d’un raccord, et le contrôle final.',
      excludes:
        'Les pièces (en sus), les fuites cachées dans un mur ou sous un sol, et la remise en état du carrelage ou de la peinture. Si vous ne voyez pas d’où vient l’eau, choisissez « Visite technique ».',
      supplies:
        'Le professionnel apporte ses outils et les joints courants. Les autres pièces sont achetées avec votre accord.',
    },
    ar: {
      name: 'إصلاح تسرب الماء',
      short_description: 'إصلاح تسرب ظاهر يسهل الوصول إليه. ساعة واحدة.',
      description:
        'يقطع المهني الماء ويحدد مصدر التسرب ويصلحه، ثم يتأكد معك من أن كل شيء جاف. يشمل الثمن تسربًا واحدًا ظاهرًا في صنبور أو وصلة أو سيفون أو خزان المرحاض.',
      includes: 'البحث عن التسرب الظاهر، وتغيير حلقة العزل أو شدّ الوصلة، والفحص النهائي.',
      excludes:
        'قطع الغيار (غير مشمولة في الثمن)، والتسربات المخفية داخل جدار أو تحت الأرضية، وإصلاح الزليج أو الصباغة. إذا كنت لا ترى مصدر الماء، فاختر «زيارة تقنية».',
      supplies: 'يحضر المهني أدواته وحلقات العزل الشائعة. أما القطع الأخرى فتُشترى بموافقتك.',
    },
    en: {
      name: 'Leak repair',
      short_description: 'Repair of one visible leak that can be reached. 1 h.',
      description:
        'The professional turns off the water, finds where the leak comes from, repairs it, then checks with you that everything is dry. The price covers one visible leak on a tap, a joint, a waste trap or a toilet cistern.',
      includes:
        'Finding the visible leak, replacing a seal or tightening a joint, and the final check.',
      excludes:
        'Parts (charged separately), leaks hidden in a wall or under a floor, and repairing tiles or paint. If you can’t see where the water comes from, choose “Technical visit”.',
      supplies:
        'The professional brings their tools and common seals. Other parts are bought with your consent.',
    },
    es: {
      name: 'Reparación de fuga de agua',
      short_description: 'Reparación de una fuga visible y accesible. 1 h.',
      description:
        'El profesional corta el agua, localiza el origen de la fuga, la repara y comprueba con usted que todo queda seco. El precio cubre una fuga visible en un grifo, una unión, un sifón o una cisterna.',
      includes:
        'La búsqueda de la fuga visible, el cambio de una junta o el apriete de una unión y la comprobación final.',
      excludes:
        'Las piezas (aparte), las fugas ocultas en una pared o bajo el suelo y la reparación de azulejos o pintura. Si no ve de dónde viene el agua, elija «Visita técnica».',
      supplies:
        'El profesional lleva sus herramientas y las juntas más comunes. Las demás piezas se compran con su acuerdo.',
    },
  },
  {
    slug: 'plomberie-debouchage',
    price: { base: 200, min: 160, max: 300 },
    minutes: 60,
    terms: PARTS_TERMS,
    fr: {
      name: 'Débouchage',
      short_description: 'Débouchage d’un évier, d’une douche ou de toilettes. 1 h.',
      description:
        'Le professionnel démonte le siphon si besoin, débouche l’évacuation à la ventouse ou au furet manuel, puis fait couler l’eau pour vérifier l’écoulement. Le prix couvre une seule évacuation.',
      includes:
        'Le débouchage d’un évier, d’un lavabo, d’une douche, d’une baignoire ou de toilettes, le nettoyage du siphon et l’essai final.',
      excludes:
        'Les pièces (en sus), les canalisations collectives ou enterrées, le curage à haute pression et la vidange de fosse.',
      supplies: 'Le professionnel apporte la ventouse, le furet et les produits nécessaires.',
    },
    ar: {
      name: 'تسليك المجاري',
      short_description: 'تسليك مغسلة أو دوش أو مرحاض. ساعة واحدة.',
      description:
        'يفكك المهني السيفون عند الحاجة، ويسلّك المصرف بالشفاط أو بسلك التسليك اليدوي، ثم يفتح الماء للتأكد من جريانه. يشمل الثمن مصرفًا واحدًا.',
      includes:
        'تسليك حوض المطبخ أو المغسلة أو الدوش أو حوض الاستحمام أو المرحاض، وتنظيف السيفون، والتجربة النهائية.',
      excludes:
        'قطع الغيار (غير مشمولة في الثمن)، والقنوات المشتركة أو المدفونة، والتنظيف بالضغط العالي، وإفراغ الحفر الصحية.',
      supplies: 'يحضر المهني الشفاط وسلك التسليك والمواد اللازمة.',
    },
    en: {
      name: 'Drain unblocking',
      short_description: 'Unblocking of one sink, shower or toilet. 1 h.',
      description:
        'The professional takes the trap apart if needed, clears the drain with a plunger or a hand-operated drain snake, then runs the water to check that it flows. The price covers one drain.',
      includes:
        'Unblocking a kitchen sink, washbasin, shower, bath or toilet, cleaning the trap and the final test.',
      excludes:
        'Parts (charged separately), shared or buried pipes, high-pressure cleaning and emptying septic tanks.',
      supplies: 'The professional brings the plunger, the drain snake and the products needed.',
    },
    es: {
      name: 'Desatasco',
      short_description: 'Desatasco de un fregadero, una ducha o un inodoro. 1 h.',
      description:
        'El profesional desmonta el sifón si hace falta, desatasca el desagüe con ventosa o con muelle manual y deja correr el agua para comprobar que baja bien. El precio cubre un solo desagüe.',
      includes:
        'El desatasco de un fregadero, un lavabo, una ducha, una bañera o un inodoro, la limpieza del sifón y la prueba final.',
      excludes:
        'Las piezas (aparte), las tuberías comunitarias o enterradas, la limpieza a alta presión y el vaciado de fosas.',
      supplies: 'El profesional lleva la ventosa, el muelle y los productos necesarios.',
    },
  },
  {
    slug: 'plomberie-robinetterie',
    price: { base: 200, min: 160, max: 300 },
    minutes: 60,
    terms: PARTS_TERMS,
    fr: {
      name: 'Pose de robinetterie',
      short_description: 'Remplacement d’un robinet ou d’un mitigeur. 1 h.',
      description:
        'Le professionnel coupe l’eau, démonte l’ancien robinet, pose le nouveau, refait l’étanchéité et vérifie qu’il ne fuit pas. Le prix couvre un robinet ou un mitigeur, sur une arrivée d’eau existante.',
      includes:
        'La dépose de l’ancien robinet, la pose du nouveau, le raccordement, les joints et l’essai final.',
      excludes:
        'Le robinet, les flexibles et les autres pièces (en sus), la création d’une arrivée d’eau et le perçage du plan de travail ou du carrelage.',
      supplies:
        'Vous fournissez le robinet, ou le professionnel l’achète avec votre accord. Il apporte ses outils et les joints.',
    },
    ar: {
      name: 'تركيب الصنابير',
      short_description: 'تغيير صنبور أو خلاط ماء. ساعة واحدة.',
      description:
        'يقطع المهني الماء ويفكك الصنبور القديم ويركب الجديد ويعيد إحكام العزل، ثم يتأكد من عدم وجود تسرب. يشمل الثمن صنبورًا أو خلاطًا واحدًا على مأخذ ماء موجود.',
      includes: 'فك الصنبور القديم، وتركيب الجديد وربطه، وحلقات العزل، والتجربة النهائية.',
      excludes:
        'الصنبور والأنابيب المرنة والقطع الأخرى (غير مشمولة في الثمن)، وإنشاء مأخذ ماء جديد، وثقب سطح المطبخ أو الزليج.',
      supplies: 'توفر أنت الصنبور، أو يشتريه المهني بموافقتك. ويحضر هو أدواته وحلقات العزل.',
    },
    en: {
      name: 'Tap installation',
      short_description: 'Replacement of one tap or mixer tap. 1 h.',
      description:
        'The professional turns off the water, removes the old tap, fits the new one, seals it again and checks that it doesn’t leak. The price covers one tap or mixer tap, on an existing water supply.',
      includes:
        'Removing the old tap, fitting and connecting the new one, the seals and the final test.',
      excludes:
        'The tap, hoses and other parts (charged separately), adding a new water supply and drilling the worktop or tiles.',
      supplies:
        'You provide the tap, or the professional buys it with your consent. They bring their tools and the seals.',
    },
    es: {
      name: 'Instalación de grifería',
      short_description: 'Cambio de un grifo o un monomando. 1 h.',
      description:
        'El profesional corta el agua, desmonta el grifo antiguo, instala el nuevo, rehace el sellado y comprueba que no gotea. El precio cubre un grifo o un monomando, sobre una toma de agua existente.',
      includes:
        'La retirada del grifo antiguo, la instalación y conexión del nuevo, las juntas y la prueba final.',
      excludes:
        'El grifo, los latiguillos y las demás piezas (aparte), la creación de una toma de agua y la perforación de la encimera o de los azulejos.',
      supplies:
        'Usted aporta el grifo, o el profesional lo compra con su acuerdo. Él lleva sus herramientas y las juntas.',
    },
  },
  {
    slug: 'plomberie-premium',
    price: { base: 400, min: 300, max: 600 },
    isUnsurveyed: true,
    minutes: 90,
    terms: PARTS_TERMS,
    fr: {
      name: 'Diagnostic et réparation plomberie',
      short_description: 'Recherche de la panne et réparation dans la même visite. 1 h 30.',
      description:
        'Le professionnel contrôle l’installation, trouve la cause du problème et vous l’explique, puis fait la réparation pendant la même visite si elle tient dans le temps prévu.',
      includes:
        'Le contrôle des arrivées et des évacuations, la recherche de la cause, une réparation courante et l’essai final. Dans la limite d’1 h 30.',
      excludes:
        'Les pièces (en sus), l’ouverture d’un mur ou d’un sol, le remplacement d’un chauffe-eau et les travaux qui demandent une deuxième visite.',
      supplies:
        'Le professionnel apporte ses outils, ses appareils de contrôle et les joints courants. Les autres pièces sont achetées avec votre accord.',
    },
    ar: {
      name: 'تشخيص وإصلاح السباكة',
      short_description: 'البحث عن العطل وإصلاحه في الزيارة نفسها. ساعة ونصف.',
      description:
        'يفحص المهني التركيبات ويجد سبب المشكلة ويشرحه لك، ثم ينجز الإصلاح في الزيارة نفسها إذا كان الوقت المحدد كافيًا.',
      includes:
        'فحص مآخذ الماء والمصارف، والبحث عن السبب، وإصلاح شائع واحد، والتجربة النهائية. في حدود ساعة ونصف.',
      excludes:
        'قطع الغيار (غير مشمولة في الثمن)، وفتح جدار أو أرضية، وتغيير سخان الماء، والأشغال التي تتطلب زيارة ثانية.',
      supplies:
        'يحضر المهني أدواته وأجهزة الفحص وحلقات العزل الشائعة. أما القطع الأخرى فتُشترى بموافقتك.',
    },
    en: {
      name: 'Plumbing diagnosis and repair',
      short_description: 'Finding the fault and repairing it in the same visit. 1 h 30.',
      description:
        'The professional checks the installation, finds the cause of the problem and explains it to you, then does the repair during the same visit if it fits in the planned time.',
      includes:
        'Checking the water supply and drains, finding the cause, one common repair and the final test. Up to 1 h 30 min in total.',
      excludes:
        'Parts (charged separately), opening a wall or floor, replacing a water heater and work that needs a second visit.',
      supplies:
        'The professional brings their tools, testing devices and common seals. Other parts are bought with your consent.',
    },
    es: {
      name: 'Diagnóstico y reparación de fontanería',
      short_description: 'Búsqueda de la avería y reparación en la misma visita. 1 h 30.',
      description:
        'El profesional revisa la instalación, encuentra la causa del problema y se la explica; después hace la reparación en la misma visita si cabe en el tiempo previsto.',
      includes:
        'La revisión de las tomas y los desagües, la búsqueda de la causa, una reparación común y la prueba final. Dentro del límite de 1 h 30.',
      excludes:
        'Las piezas (aparte), la apertura de una pared o un suelo, el cambio de un calentador y los trabajos que requieran una segunda visita.',
      supplies:
        'El profesional lleva sus herramientas, sus aparatos de control y las juntas más comunes. Las demás piezas se compran con su acuerdo.',
    },
  },
  technicalVisit('plomberie-visite-technique', 0),
]);
