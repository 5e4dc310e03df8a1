/*
 * Supplies the women's hair, make-up and eyelash services as literals handed to defineServices
 * once, at module load, with salon_available set for the list as a whole rather than per entry. An
 * entry holds its price range and duration once, then repeats the customer-facing text in French,
 * Arabic, English and Spanish under identical field names. The entries share a single
 * GENERAL_TERMS value but otherwise stand alone, except where one text points the reader to
 * another service by name. The Arabic wording addresses a woman, so sentences copied from a list
 * written for men need their verb forms changed.
 */
import { defineServices } from '../defineServices';
import { GENERAL_TERMS } from '../terms';

/**
 * Unflagged prices run from 80% to 150% of base, with fractions dropped: coupe-femme at 125 gives
 * 100 and 187, since 187.5 is cut to a whole number. The two isUnsurveyed entries set their own
 * bounds, such as 600 to 1500 around 800 for beaute-premium. Durations are also spelled out in the
 * texts, so 150 minutes must keep matching "2 h 30." and its Arabic form. The excludes of
 * coupe-femme quotes the name of brushing, and that of maquillage quotes beaute-premium, in all
 * four languages; rename both sides together. False lashes are excluded from maquillage but
 * included in beaute-premium, which keeps the two offers distinct.
 */
export const beauteFemmes = defineServices({ salon_available: true }, [
  {
    slug: 'brushing',
    price: { base: 70, min: 56, max: 105 },
    minutes: 60,
    is_popular: true,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Brushing',
      short_description: 'Cheveux séchés et mis en forme, lisses ou ondulés. 1 h.',
      description:
        'La coiffeuse démêle vos cheveux lavés, les protège de la chaleur, puis les sèche à la brosse : lisses, ondulés ou avec du volume, comme vous préférez.',
      includes: 'Le démêlage, le soin protecteur, le brushing et la finition.',
      excludes: 'Le shampoing, la coupe, la couleur, les lissages durables et les extensions.',
      supplies: 'La coiffeuse fournit le sèche-cheveux, les brosses et les produits de coiffage.',
    },
    ar: {
      name: 'براشينغ',
      short_description: 'تجفيف الشعر وتصفيفه، أملس أو مموجًا. ساعة واحدة.',
      description:
        'تفك الكوافورة تشابك شعرك المغسول وتحميه من الحرارة، ثم تجففه بالفرشاة: أملس أو مموجًا أو كثيفًا، كما تفضلين.',
      includes: 'فك التشابك، والعناية الواقية من الحرارة، والبراشينغ، واللمسة الأخيرة.',
      excludes: 'غسل الشعر، والقص، والصبغة، والتمليس الدائم، ووصلات الشعر.',
      supplies: 'توفر الكوافورة مجفف الشعر والفرش ومواد التصفيف.',
    },
    en: {
      name: 'Blow-dry',
      short_description: 'Hair dried and styled, straight or wavy. 1 h.',
      description:
        'The hairdresser detangles your washed hair, protects it from the heat, then brushes it dry: straight, wavy or with volume, as you prefer.',
      includes: 'Detangling, heat protection, the blow-dry and the finish.',
      excludes: 'Shampoo, a haircut, colour, long-lasting straightening and extensions.',
      supplies: 'The hairdresser provides the hairdryer, brushes and styling products.',
    },
    es: {
      name: 'Brushing',
      short_description: 'Cabello secado y peinado, liso u ondulado. 1 h.',
      description:
        'La peluquera desenreda su cabello lavado, lo protege del calor y lo seca con cepillo: liso, ondulado o con volumen, como usted prefiera.',
      includes: 'El desenredado, el protector térmico, el brushing y el acabado.',
      excludes: 'El champú, el corte, el color, los alisados duraderos y las extensiones.',
      supplies: 'La peluquera aporta el secador, los cepillos y los productos de peinado.',
    },
  },
  {
    slug: 'coupe-femme',
    price: { base: 125, min: 100, max: 187 },
    minutes: 60,
    travel_fee_dh: 20,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Coupe femme',
      short_description: 'Coupe personnalisée et séchage simple. 1 h.',
      description:
        'La coiffeuse regarde avec vous la forme et la longueur qui vous conviennent, coupe sur cheveux lavés, puis sèche pour vérifier le tombé.',
      includes: 'Le conseil, la coupe, la frange si vous le souhaitez et le séchage simple.',
      excludes: 'Le shampoing, le brushing (choisissez « Brushing »), la couleur et les mèches.',
      supplies: 'La coiffeuse fournit ses outils désinfectés, le sèche-cheveux et les produits.',
    },
    ar: {
      name: 'قص شعر نسائي',
      short_description: 'قصة تناسبك مع تجفيف بسيط. ساعة واحدة.',
      description:
        'تختار معك الكوافورة الشكل والطول المناسبين لك، وتقص الشعر بعد غسله، ثم تجففه للتأكد من انسداله جيدًا.',
      includes: 'النصيحة، والقص، والغرة إذا رغبت، والتجفيف البسيط.',
      excludes: 'غسل الشعر، والبراشينغ (اختاري «براشينغ»)، والصبغة، والخصل.',
      supplies: 'توفر الكوافورة أدواتها المعقمة ومجفف الشعر والمواد.',
    },
    en: {
      name: "Women's haircut",
      short_description: 'A cut that suits you, with simple drying. 1 h.',
      description:
        'The hairdresser looks with you for the shape and length that suit you, cuts washed hair, then dries it to check how it falls.',
      includes: 'Advice, the cut, a fringe if you like and simple drying.',
      excludes: 'Shampoo, a blow-dry (choose “Blow-dry”), colour and highlights.',
      supplies: 'The hairdresser provides disinfected tools, the hairdryer and products.',
    },
    es: {
      name: 'Corte mujer',
      short_description: 'Corte personalizado y secado sencillo. 1 h.',
      description:
        'La peluquera busca con usted la forma y el largo que mejor le sientan, corta sobre el cabello lavado y lo seca para comprobar la caída.',
      includes: 'El asesoramiento, el corte, el flequillo si lo desea y el secado sencillo.',
      excludes: 'El champú, el brushing (elija «Brushing»), el color y las mechas.',
      supplies: 'La peluquera aporta sus herramientas desinfectadas, el secador y los productos.',
    },
  },
  {
    slug: 'maquillage',
    price: { base: 300, min: 200, max: 450 },
    isUnsurveyed: true,
    minutes: 60,
    travel_fee_dh: 20,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Maquillage',
      short_description: 'Maquillage de jour ou de soirée. 1 h.',
      description:
        'La maquilleuse prépare votre peau, choisit avec vous un maquillage naturel ou plus marqué, puis travaille le teint, les yeux et les lèvres.',
      includes: 'La préparation de la peau, le teint, les yeux, les sourcils et les lèvres.',
      excludes:
        'Les faux cils, la coiffure, l’essai avant un mariage et le maquillage d’autres personnes. Pour la coiffure et le maquillage ensemble, choisissez « Mise en beauté pour un événement ».',
      supplies:
        'La maquilleuse fournit les produits et des pinceaux propres. Signalez-lui toute allergie.',
    },
    ar: {
      name: 'مكياج',
      short_description: 'مكياج نهاري أو للسهرة. ساعة واحدة.',
      description:
        'تهيئ خبيرة المكياج بشرتك، وتختار معك مكياجًا طبيعيًا أو أكثر بروزًا، ثم تعمل على البشرة والعينين والشفتين.',
      includes: 'تهيئة البشرة، والأساس، والعينان، والحاجبان، والشفتان.',
      excludes:
        'الرموش الاصطناعية، وتصفيف الشعر، والتجربة قبل الزفاف، ومكياج أشخاص آخرين. للشعر والمكياج معًا، اختاري «إطلالة كاملة لمناسبة».',
      supplies: 'توفر خبيرة المكياج المواد وفرشًا نظيفة. أخبريها بأي حساسية لديك.',
    },
    en: {
      name: 'Make-up',
      short_description: 'Daytime or evening make-up. 1 h.',
      description:
        'The make-up artist prepares your skin, chooses a natural or bolder look with you, then works on the complexion, eyes and lips.',
      includes: 'Preparing the skin, complexion, eyes, eyebrows and lips.',
      excludes:
        'False lashes, hair styling, a trial before a wedding and make-up for other people. For hair and make-up together, choose “Event hair and make-up”.',
      supplies:
        'The make-up artist provides the products and clean brushes. Tell them about any allergy.',
    },
    es: {
      name: 'Maquillaje',
      short_description: 'Maquillaje de día o de noche. 1 h.',
      description:
        'La maquilladora prepara su piel, elige con usted un maquillaje natural o más marcado y trabaja el rostro, los ojos y los labios.',
      includes: 'La preparación de la piel, la base, los ojos, las cejas y los labios.',
      excludes:
        'Las pestañas postizas, el peinado, la prueba antes de una boda y el maquillaje de otras personas. Para peinado y maquillaje juntos, elija «Peinado y maquillaje para un evento».',
      supplies:
        'La maquilladora aporta los productos y pinceles limpios. Avísele de cualquier alergia.',
    },
  },
  {
    slug: 'cils-classique',
    price: { base: 400, min: 320, max: 600 },
    minutes: 120,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Pose de cils classique',
      short_description: 'Une extension par cil, pour un regard naturel. 2 h.',
      description:
        'Vous êtes allongée, les yeux fermés. La professionnelle choisit avec vous la longueur et la courbure, puis colle une extension sur chaque cil naturel.',
      includes: 'Le conseil, le nettoyage des cils, la pose complète et les conseils d’entretien.',
      excludes:
        'Le remplissage, la dépose d’une ancienne pose et les yeux irrités ou opérés récemment.',
      supplies:
        'La professionnelle fournit les extensions, la colle et ses outils désinfectés. Signalez-lui toute allergie.',
    },
    ar: {
      name: 'تركيب رموش كلاسيكي',
      short_description: 'وصلة واحدة لكل رمش، لنظرة طبيعية. ساعتان.',
      description:
        'تستلقين وعيناك مغمضتان. تختار معك المهنية الطول والانحناء، ثم تلصق وصلة واحدة على كل رمش طبيعي.',
      includes: 'النصيحة، وتنظيف الرموش، والتركيب الكامل، ونصائح العناية.',
      excludes: 'إعادة الملء، وإزالة تركيب سابق، والعيون المتهيجة أو التي أُجريت لها عملية حديثًا.',
      supplies: 'توفر المهنية الوصلات والغراء وأدواتها المعقمة. أخبريها بأي حساسية لديك.',
    },
    en: {
      name: 'Classic lash extensions',
      short_description: 'One extension per lash, for a natural look. 2 h.',
      description:
        'You lie down with your eyes closed. The professional chooses the length and curl with you, then glues one extension to each natural lash.',
      includes: 'Advice, cleaning the lashes, the full set and aftercare tips.',
      excludes:
        'Infills, removing an earlier set, and eyes that are irritated or have had recent surgery.',
      supplies:
        'The professional provides the extensions, glue and disinfected tools. Tell them about any allergy.',
    },
    es: {
      name: 'Extensiones de pestañas clásicas',
      short_description: 'Una extensión por pestaña, para una mirada natural. 2 h.',
      description:
        'Usted se tumba con los ojos cerrados. La profesional elige con usted el largo y la curvatura y pega una extensión en cada pestaña natural.',
      includes:
        'El asesoramiento, la limpieza de las pestañas, la colocación completa y los consejos de cuidado.',
      excludes:
        'El relleno, la retirada de un trabajo anterior y los ojos irritados u operados recientemente.',
      supplies:
        'La profesional aporta las extensiones, el pegamento y sus herramientas desinfectadas. Avísele de cualquier alergia.',
    },
  },
  {
    slug: 'cils-volume-russe',
    price: { base: 600, min: 480, max: 900 },
    minutes: 150,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Pose de cils volume russe',
      short_description: 'Bouquets d’extensions fines, pour un regard intense. 2 h 30.',
      description:
        'La professionnelle forme de petits bouquets d’extensions très fines et en colle un sur chaque cil naturel, pour un regard dense et léger à porter.',
      includes: 'Le conseil, le nettoyage des cils, la pose complète et les conseils d’entretien.',
      excludes:
        'Le remplissage, la dépose d’une ancienne pose et les yeux irrités ou opérés récemment.',
      supplies:
        'La professionnelle fournit les extensions, la colle et ses outils désinfectés. Signalez-lui toute allergie.',
    },
    ar: {
      name: 'تركيب رموش بكثافة روسية',
      short_description: 'باقات من الوصلات الدقيقة لنظرة بارزة. ساعتان ونصف.',
      description:
        'تشكل المهنية باقات صغيرة من الوصلات الدقيقة جدًا، وتلصق واحدة على كل رمش طبيعي، لنظرة كثيفة وخفيفة في الوقت نفسه.',
      includes: 'النصيحة، وتنظيف الرموش، والتركيب الكامل، ونصائح العناية.',
      excludes: 'إعادة الملء، وإزالة تركيب سابق، والعيون المتهيجة أو التي أُجريت لها عملية حديثًا.',
      supplies: 'توفر المهنية الوصلات والغراء وأدواتها المعقمة. أخبريها بأي حساسية لديك.',
    },
    en: {
      name: 'Russian volume lash extensions',
      short_description: 'Fans of fine extensions, for a striking look. 2 h 30.',
      description:
        'The professional makes small fans of very fine extensions and glues one to each natural lash, for full lashes that stay light to wear.',
      includes: 'Advice, cleaning the lashes, the full set and aftercare tips.',
      excludes:
        'Infills, removing an earlier set, and eyes that are irritated or have had recent surgery.',
      supplies:
        'The professional provides the extensions, glue and disinfected tools. Tell them about any allergy.',
    },
    es: {
      name: 'Extensiones de pestañas volumen ruso',
      short_description: 'Abanicos de extensiones finas, para una mirada intensa. 2 h 30.',
      description:
        'La profesional forma pequeños abanicos de extensiones muy finas y pega uno en cada pestaña natural, para unas pestañas densas que no pesan.',
      includes:
        'El asesoramiento, la limpieza de las pestañas, la colocación completa y los consejos de cuidado.',
      excludes:
        'El relleno, la retirada de un trabajo anterior y los ojos irritados u operados recientemente.',
      supplies:
        'La profesional aporta las extensiones, el pegamento y sus herramientas desinfectadas. Avísele de cualquier alergia.',
    },
  },
  {
    slug: 'beaute-premium',
    price: { base: 800, min: 600, max: 1500 },
    isUnsurveyed: true,
    minutes: 120,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Mise en beauté pour un événement',
      short_description: 'Forfait coiffure et maquillage pour une fête ou un mariage. 2 h.',
      description:
        'La professionnelle prépare votre peau et vos cheveux, réalise la coiffure puis le maquillage en accord avec votre tenue, et vérifie que l’ensemble tient jusqu’au soir. Le prix couvre une personne.',
      includes:
        'Le brushing ou l’attache, le maquillage complet, les faux cils et les retouches finales.',
      excludes:
        'L’essai avant l’événement, les extensions de cheveux, les bijoux, la présence pendant la fête et la préparation d’autres invitées.',
      supplies:
        'La professionnelle fournit le matériel de coiffure et les produits de maquillage. Signalez-lui toute allergie.',
    },
    ar: {
      name: 'إطلالة كاملة لمناسبة',
      short_description: 'باقة تصفيف ومكياج لحفلة أو زفاف. ساعتان.',
      description:
        'تهيئ المهنية بشرتك وشعرك، وتنجز التسريحة ثم المكياج بما يناسب لباسك، وتتأكد من ثباتهما حتى المساء. يشمل الثمن شخصًا واحدًا.',
      includes: 'البراشينغ أو رفع الشعر، والمكياج الكامل، والرموش الاصطناعية، واللمسات الأخيرة.',
      excludes:
        'التجربة قبل المناسبة، ووصلات الشعر، والحلي، والحضور أثناء الحفل، وتجهيز مدعوات أخريات.',
      supplies: 'توفر المهنية أدوات التصفيف ومواد المكياج. أخبريها بأي حساسية لديك.',
    },
    en: {
      name: 'Event hair and make-up',
      short_description: 'Hair and make-up package for a party or wedding. 2 h.',
      description:
        'The professional prepares your skin and hair, does your hair, then your make-up to match your outfit, and makes sure it all lasts until the evening. The price covers one person.',
      includes: 'A blow-dry or updo, full make-up, false lashes and final touches.',
      excludes:
        'A trial before the event, hair extensions, jewellery, staying during the party and getting other guests ready.',
      supplies:
        'The professional provides the styling equipment and make-up. Tell them about any allergy.',
    },
    es: {
      name: 'Peinado y maquillaje para un evento',
      short_description: 'Paquete de peinado y maquillaje para una fiesta o boda. 2 h.',
      description:
        'La profesional prepara su piel y su cabello, hace el peinado y después el maquillaje a juego con su ropa, y comprueba que todo aguante hasta la noche. El precio cubre una persona.',
      includes:
        'El brushing o el recogido, el maquillaje completo, las pestañas postizas y los retoques finales.',
      excludes:
        'La prueba antes del evento, las extensiones de cabello, las joyas, la presencia durante la fiesta y la preparación de otras invitadas.',
      supplies:
        'La profesional aporta el material de peluquería y los productos de maquillaje. Avísele de cualquier alergia.',
    },
  },
]);
