/*
 * Builds the list of nail-care offers for hands and feet, passing `salon_available: true` once for
 * the whole list, whereas duration, price and any travel fee are set entry by entry. The work is
 * split into separate offers: removing an earlier set and adding decoration are entries of their
 * own, and the polish, overlay and extension entries exclude them. The `excludes` texts act as
 * signposts, quoting the display name of the offer that covers the missing work. Combined
 * hand-and-foot care and pedicure with semi-permanent polish are standalone entries with their own
 * price and duration, not sums computed from the simpler ones.
 */
import { defineServices } from '../defineServices';
import { GENERAL_TERMS } from '../terms';

/**
 * Entries without `isUnsurveyed` keep `min` at 0.8 and `max` at 1.5 times `base`, as in 120 giving
 * 96 and 180. `onglerie-premium` sets that flag and departs from the ratio: 380 would give 304 and
 * 570, but it holds 300 and 550, so recomputing the bands by formula would change it.
 * `travel_fee_dh` is set only on `pedicure` and `vernis-semi`. Durations are restated in each
 * language's `short_description`, so 75 must stay in step with "1 h 15". Quoted names must match
 * too: renaming `gel-capsules` affects `biab`, and renaming `depose-ongles` affects `vernis-semi`,
 * in four languages each.
 */
export const onglerie = defineServices({ salon_available: true }, [
  {
    slug: 'manucure-simple',
    price: { base: 120, min: 96, max: 180 },
    minutes: 60,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Manucure classique',
      short_description: 'Soin des mains, limage et vernis classique. 1 h.',
      description:
        'La professionnelle met vos ongles en forme, assouplit et repousse les cuticules, hydrate les mains, puis pose le vernis classique de votre choix.',
      includes: 'Le limage, le soin des cuticules, l’hydratation et la pose du vernis classique.',
      excludes:
        'Le vernis semi-permanent (choisissez « Vernis semi-permanent »), les décors et la dépose d’une ancienne pose.',
      supplies: 'La professionnelle fournit ses outils désinfectés, les vernis et les produits.',
    },
    ar: {
      name: 'مانيكير كلاسيكي',
      short_description: 'العناية باليدين وبرد الأظافر وطلاء عادي. ساعة واحدة.',
      description:
        'تعطي المهنية أظافرك الشكل المطلوب، وتليّن الجلد المحيط بها وتدفعه، وترطب اليدين، ثم تضع الطلاء العادي من اختيارك.',
      includes: 'برد الأظافر، والعناية بالجلد المحيط بها، والترطيب، والطلاء العادي.',
      excludes:
        'الطلاء شبه الدائم (ضمن «طلاء أظافر شبه دائم»)، والرسومات، وإزالة طلاء أو تركيب سابق.',
      supplies: 'توفر المهنية أدواتها المعقمة والطلاء والمواد.',
    },
    en: {
      name: 'Classic manicure',
      short_description: 'Hand care, filing and classic polish. 1 h.',
      description:
        'The professional shapes your nails, softens and pushes back the cuticles, moisturises your hands, then applies the classic polish you choose.',
      includes: 'Filing, cuticle care, moisturising and classic polish.',
      excludes:
        'Semi-permanent polish (choose “Semi-permanent nail polish”), nail art and removing an earlier set.',
      supplies: 'The professional provides disinfected tools, polishes and products.',
    },
    es: {
      name: 'Manicura clásica',
      short_description: 'Cuidado de manos, limado y esmalte clásico. 1 h.',
      description:
        'La profesional da forma a sus uñas, ablanda y empuja las cutículas, hidrata las manos y aplica el esmalte clásico que usted elija.',
      includes: 'El limado, el cuidado de las cutículas, la hidratación y el esmalte clásico.',
      excludes:
        'El esmalte semipermanente (elija «Esmalte semipermanente»), los diseños y la retirada de un trabajo anterior.',
      supplies:
        'La profesional aporta sus herramientas desinfectadas, los esmaltes y los productos.',
    },
  },
  {
    slug: 'pedicure',
    price: { base: 150, min: 120, max: 225 },
    minutes: 60,
    travel_fee_dh: 20,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Pédicure',
      short_description: 'Bain de pieds, soin des ongles et des talons. 1 h.',
      description:
        'Après un bain de pieds, la professionnelle coupe et lime les ongles, soigne les cuticules, adoucit les talons, hydrate les pieds, puis pose un vernis classique.',
      includes:
        'Le bain de pieds, les ongles, les cuticules, les talons, l’hydratation et le vernis classique.',
      excludes:
        'Le vernis semi-permanent (choisissez « Pédicure + vernis permanent ») et les soins médicaux des pieds.',
      supplies:
        'La professionnelle fournit ses outils désinfectés, les produits et les serviettes.',
    },
    ar: {
      name: 'باديكير',
      short_description: 'حمام للقدمين والعناية بالأظافر والكعبين. ساعة واحدة.',
      description:
        'بعد حمام للقدمين، تقص المهنية الأظافر وتبردها وتعتني بالجلد المحيط بها، وتنعّم الكعبين وترطب القدمين، ثم تضع طلاءً عاديًا.',
      includes: 'حمام القدمين، والأظافر والجلد المحيط بها، والكعبان، والترطيب، والطلاء العادي.',
      excludes: 'الطلاء شبه الدائم (ضمن «باديكير + طلاء دائم»)، والعناية الطبية بالقدمين.',
      supplies: 'توفر المهنية أدواتها المعقمة والمواد والمناشف.',
    },
    en: {
      name: 'Pedicure',
      short_description: 'Foot bath, nail and heel care. 1 h.',
      description:
        'After a foot bath, the professional cuts and files the nails, tidies the cuticles, smooths the heels, moisturises the feet, then applies classic polish.',
      includes: 'The foot bath, nails, cuticles, heels, moisturising and classic polish.',
      excludes:
        'Semi-permanent polish (choose “Pedicure + permanent polish”) and medical foot care.',
      supplies: 'The professional provides disinfected tools, products and towels.',
    },
    es: {
      name: 'Pedicura',
      short_description: 'Baño de pies, cuidado de uñas y talones. 1 h.',
      description:
        'Después de un baño de pies, la profesional corta y lima las uñas, cuida las cutículas, suaviza los talones, hidrata los pies y aplica un esmalte clásico.',
      includes:
        'El baño de pies, las uñas, las cutículas, los talones, la hidratación y el esmalte clásico.',
      excludes:
        'El esmalte semipermanente (elija «Pedicura + esmalte permanente») y los cuidados médicos de los pies.',
      supplies:
        'La profesional aporta sus herramientas desinfectadas, los productos y las toallas.',
    },
  },
  {
    slug: 'vernis-semi',
    price: { base: 250, min: 200, max: 375 },
    minutes: 60,
    travel_fee_dh: 20,
    is_popular: true,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Vernis semi-permanent',
      short_description: 'Vernis brillant sur les mains, tenue de 2 à 3 semaines. 1 h.',
      description:
        'La professionnelle prépare vos ongles, pose la base, deux couches de couleur et la finition, puis les sèche sous lampe. Le vernis tient de deux à trois semaines.',
      includes: 'La préparation des ongles, la pose d’une couleur unie et l’huile pour cuticules.',
      excludes:
        'La dépose d’une ancienne pose (choisissez « Dépose semi-permanent ou gel »), les décors et le rallongement.',
      supplies: 'La professionnelle fournit la lampe, les vernis et ses outils désinfectés.',
    },
    ar: {
      name: 'طلاء أظافر شبه دائم',
      short_description: 'طلاء لامع لأظافر اليدين يدوم من أسبوعين إلى 3 أسابيع. ساعة واحدة.',
      description:
        'تهيئ المهنية أظافرك وتضع طبقة الأساس وطبقتين من اللون وطبقة نهائية، ثم تجففها تحت المصباح. يدوم الطلاء من أسبوعين إلى ثلاثة أسابيع.',
      includes: 'تهيئة الأظافر، وطلاء بلون واحد، وزيت للجلد المحيط بالأظافر.',
      excludes:
        'إزالة طلاء أو تركيب سابق (ضمن «إزالة الطلاء شبه الدائم أو الجل»)، والرسومات، وتطويل الأظافر.',
      supplies: 'توفر المهنية المصباح والطلاء وأدواتها المعقمة.',
    },
    en: {
      name: 'Semi-permanent nail polish',
      short_description: 'Glossy polish for the hands that lasts 2 to 3 weeks. 1 h.',
      description:
        'The professional prepares your nails, applies the base, two coats of colour and the top coat, then cures them under a lamp. The polish lasts two to three weeks.',
      includes: 'Preparing the nails, one plain colour and cuticle oil.',
      excludes:
        'Removing an earlier set (choose “Semi-permanent or gel removal”), nail art and extensions.',
      supplies: 'The professional provides the lamp, polishes and disinfected tools.',
    },
    es: {
      name: 'Esmalte semipermanente',
      short_description: 'Esmalte brillante en las manos que dura de 2 a 3 semanas. 1 h.',
      description:
        'La profesional prepara sus uñas, aplica la base, dos capas de color y el acabado, y las seca bajo la lámpara. El esmalte dura de dos a tres semanas.',
      includes: 'La preparación de las uñas, un color liso y el aceite para cutículas.',
      excludes:
        'La retirada de un trabajo anterior (elija «Retirada de semipermanente o gel»), los diseños y el alargamiento.',
      supplies: 'La profesional aporta la lámpara, los esmaltes y sus herramientas desinfectadas.',
    },
  },
  {
    slug: 'manucure-russe',
    price: { base: 150, min: 120, max: 225 },
    minutes: 75,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Manucure russe',
      short_description: 'Soin minutieux des cuticules à la ponceuse. 1 h 15.',
      description:
        'La professionnelle travaille à sec, à la ponceuse et avec des embouts fins : elle nettoie soigneusement le contour de l’ongle, lime et polit. Le résultat reste net plus longtemps.',
      includes: 'Le travail des cuticules à la ponceuse, le limage, le polissage et l’huile.',
      excludes: 'Le vernis semi-permanent, les décors et la dépose d’une ancienne pose.',
      supplies: 'La professionnelle fournit la ponceuse, les embouts désinfectés et les produits.',
    },
    ar: {
      name: 'مانيكير روسي',
      short_description: 'عناية دقيقة بالجلد المحيط بالأظافر بجهاز البرد. ساعة و15 دقيقة.',
      description:
        'تعمل المهنية دون ماء، بجهاز البرد ورؤوس دقيقة: تنظف محيط الظفر بعناية، ثم تبرد الأظافر وتلمعها. وتبقى النتيجة مرتبة مدة أطول.',
      includes: 'العناية بالجلد المحيط بالأظافر بالجهاز، والبرد، والتلميع، والزيت.',
      excludes: 'الطلاء شبه الدائم، والرسومات، وإزالة طلاء أو تركيب سابق.',
      supplies: 'توفر المهنية جهاز البرد والرؤوس المعقمة والمواد.',
    },
    en: {
      name: 'Russian manicure',
      short_description: 'Careful cuticle work with a nail drill. 1 h 15.',
      description:
        'The professional works dry, with a nail drill and fine bits: they clean carefully around the nail, then file and buff. The result stays neat for longer.',
      includes: 'Cuticle work with the drill, filing, buffing and oil.',
      excludes: 'Semi-permanent polish, nail art and removing an earlier set.',
      supplies: 'The professional provides the drill, disinfected bits and products.',
    },
    es: {
      name: 'Manicura rusa',
      short_description: 'Trabajo minucioso de las cutículas con torno. 1 h 15.',
      description:
        'La profesional trabaja en seco, con torno y fresas finas: limpia con cuidado el contorno de la uña, lima y pule. El resultado se mantiene impecable más tiempo.',
      includes: 'El trabajo de las cutículas con torno, el limado, el pulido y el aceite.',
      excludes: 'El esmalte semipermanente, los diseños y la retirada de un trabajo anterior.',
      supplies: 'La profesional aporta el torno, las fresas desinfectadas y los productos.',
    },
  },
  {
    slug: 'biab',
    price: { base: 280, min: 224, max: 420 },
    minutes: 90,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Pose BIAB (gainage naturel)',
      short_description: 'Gel souple qui renforce vos ongles naturels. 1 h 30.',
      description:
        'La professionnelle prépare vos ongles, pose un gel de construction souple qui les renforce sans les rallonger, le sèche sous lampe, puis lime et fait briller.',
      includes:
        'La préparation, le gainage des dix ongles, une couleur naturelle et l’huile pour cuticules.',
      excludes:
        'Le rallongement (choisissez « Pose gel ou capsules (Gel X) »), les décors et la dépose d’une ancienne pose.',
      supplies: 'La professionnelle fournit la lampe, les gels et ses outils désinfectés.',
    },
    ar: {
      name: 'تركيب BIAB (تقوية طبيعية)',
      short_description: 'جل مرن يقوي أظافرك الطبيعية. ساعة ونصف.',
      description:
        'تهيئ المهنية أظافرك وتضع جلًا مرنًا يقويها دون تطويلها، وتجففه تحت المصباح، ثم تبرد الأظافر وتلمعها.',
      includes: 'التهيئة، وتقوية الأظافر العشرة، ولون طبيعي، وزيت للجلد المحيط بالأظافر.',
      excludes: 'التطويل (ضمن «تركيب جل أو كبسولات (Gel X)»)، والرسومات، وإزالة تركيب سابق.',
      supplies: 'توفر المهنية المصباح والجل وأدواتها المعقمة.',
    },
    en: {
      name: 'BIAB overlay (natural nails)',
      short_description: 'Soft gel that strengthens your natural nails. 1 h 30.',
      description:
        'The professional prepares your nails, applies a soft builder gel that strengthens them without adding length, cures it under a lamp, then files and adds shine.',
      includes: 'Preparation, the overlay on all ten nails, a natural colour and cuticle oil.',
      excludes:
        'Added length (choose “Gel or tip extensions (Gel X)”), nail art and removing an earlier set.',
      supplies: 'The professional provides the lamp, gels and disinfected tools.',
    },
    es: {
      name: 'Refuerzo BIAB (uña natural)',
      short_description: 'Gel flexible que refuerza sus uñas naturales. 1 h 30.',
      description:
        'La profesional prepara sus uñas, aplica un gel de construcción flexible que las refuerza sin alargarlas, lo seca bajo la lámpara, lima y da brillo.',
      includes:
        'La preparación, el refuerzo de las diez uñas, un color natural y el aceite para cutículas.',
      excludes:
        'El alargamiento (elija «Uñas de gel o cápsulas (Gel X)»), los diseños y la retirada de un trabajo anterior.',
      supplies: 'La profesional aporta la lámpara, los geles y sus herramientas desinfectadas.',
    },
  },
  {
    slug: 'gel-capsules',
    price: { base: 280, min: 224, max: 420 },
    minutes: 120,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Pose gel ou capsules (Gel X)',
      short_description: 'Ongles rallongés à la forme et à la longueur choisies. 2 h.',
      description:
        'Vous choisissez la forme et la longueur. La professionnelle prépare vos ongles, pose le gel ou les capsules, les sèche sous lampe, puis termine par une couleur unie.',
      includes:
        'La préparation, le rallongement des dix ongles, la mise en forme et une couleur unie.',
      excludes:
        'Les décors (choisissez « Nail art (French, chrome, motifs) »), la dépose d’une ancienne pose et le remplissage.',
      supplies:
        'La professionnelle fournit la lampe, les capsules, les gels et ses outils désinfectés.',
    },
    ar: {
      name: 'تركيب جل أو كبسولات (Gel X)',
      short_description: 'أظافر أطول بالشكل والطول من اختيارك. ساعتان.',
      description:
        'الشكل والطول من اختيارك. تهيئ المهنية أظافرك وتركب الجل أو الكبسولات وتجففها تحت المصباح، ثم تختم بلون واحد.',
      includes: 'التهيئة، وتطويل الأظافر العشرة، وتشكيلها، ولون واحد.',
      excludes:
        'الرسومات (ضمن «رسم الأظافر (فرنش، كروم، زخارف)»)، وإزالة تركيب سابق، وإعادة الملء.',
      supplies: 'توفر المهنية المصباح والكبسولات والجل وأدواتها المعقمة.',
    },
    en: {
      name: 'Gel or tip extensions (Gel X)',
      short_description: 'Longer nails in the shape and length you choose. 2 h.',
      description:
        'You choose the shape and length. The professional prepares your nails, applies the gel or tips, cures them under a lamp, then finishes with one plain colour.',
      includes: 'Preparation, extensions on all ten nails, shaping and one plain colour.',
      excludes:
        'Nail art (choose “Nail art (French, chrome, patterns)”), removing an earlier set and infills.',
      supplies: 'The professional provides the lamp, tips, gels and disinfected tools.',
    },
    es: {
      name: 'Uñas de gel o cápsulas (Gel X)',
      short_description: 'Uñas más largas, con la forma y el largo que elija. 2 h.',
      description:
        'Usted elige la forma y el largo. La profesional prepara sus uñas, coloca el gel o las cápsulas, las seca bajo la lámpara y termina con un color liso.',
      includes: 'La preparación, el alargamiento de las diez uñas, la forma y un color liso.',
      excludes:
        'Los diseños (elija «Nail art (francesa, cromo, dibujos)»), la retirada de un trabajo anterior y el relleno.',
      supplies:
        'La profesional aporta la lámpara, las cápsulas, los geles y sus herramientas desinfectadas.',
    },
  },
  {
    slug: 'depose-ongles',
    price: { base: 70, min: 56, max: 105 },
    minutes: 30,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Dépose semi-permanent ou gel',
      short_description: 'Retrait en douceur d’une ancienne pose. 30 min.',
      description:
        'La professionnelle retire le vernis semi-permanent ou le gel sans arracher, lime légèrement, puis nourrit l’ongle et les cuticules.',
      includes: 'La dépose sur les deux mains, un limage léger et l’huile pour cuticules.',
      excludes: 'La pose d’un nouveau vernis, la manucure et la réparation d’un ongle cassé.',
      supplies: 'La professionnelle fournit ses outils désinfectés et les produits.',
    },
    ar: {
      name: 'إزالة الطلاء شبه الدائم أو الجل',
      short_description: 'إزالة لطيفة لطلاء أو تركيب سابق. 30 دقيقة.',
      description:
        'تزيل المهنية الطلاء شبه الدائم أو الجل دون نزعه بقوة، وتبرد الأظافر بردًا خفيفًا، ثم تغذي الظفر والجلد المحيط به.',
      includes: 'الإزالة عن اليدين، وبرد خفيف، وزيت للجلد المحيط بالأظافر.',
      excludes: 'وضع طلاء جديد، والمانيكير، وإصلاح ظفر مكسور.',
      supplies: 'توفر المهنية أدواتها المعقمة والمواد.',
    },
    en: {
      name: 'Semi-permanent or gel removal',
      short_description: 'Gentle removal of an earlier set. 30 min.',
      description:
        'The professional removes the semi-permanent polish or gel without pulling it off, files lightly, then nourishes the nails and cuticles.',
      includes: 'Removal on both hands, light filing and cuticle oil.',
      excludes: 'New polish, a manicure and repairing a broken nail.',
      supplies: 'The professional provides disinfected tools and products.',
    },
    es: {
      name: 'Retirada de semipermanente o gel',
      short_description: 'Retirada suave de un trabajo anterior. 30 min.',
      description:
        'La profesional retira el esmalte semipermanente o el gel sin arrancarlo, lima ligeramente y nutre la uña y las cutículas.',
      includes: 'La retirada en las dos manos, un limado ligero y el aceite para cutículas.',
      excludes: 'Un esmalte nuevo, la manicura y la reparación de una uña rota.',
      supplies: 'La profesional aporta sus herramientas desinfectadas y los productos.',
    },
  },
  {
    slug: 'nail-art',
    price: { base: 50, min: 40, max: 75 },
    minutes: 30,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Nail art (French, chrome, motifs)',
      short_description: 'Décor ajouté à votre pose : French, chrome ou motifs. 30 min.',
      description:
        'Montrez une photo ou décrivez votre idée : la professionnelle réalise le décor sur des ongles déjà préparés, en complément d’une pose de vernis ou de gel.',
      includes: 'Une French, un effet chrome ou des motifs simples sur les ongles de votre choix.',
      excludes: 'La pose du vernis ou du gel, les strass en grand nombre et les dessins en relief.',
      supplies: 'La professionnelle fournit les couleurs, les poudres et les pinceaux.',
    },
    ar: {
      name: 'رسم الأظافر (فرنش، كروم، زخارف)',
      short_description: 'زينة تضاف إلى طلائك: فرنش أو كروم أو زخارف. 30 دقيقة.',
      description:
        'يمكنك إرسال صورة أو وصف فكرتك: تنجز المهنية الزينة على أظافر مهيأة مسبقًا، إضافة إلى طلاء أو جل.',
      includes: 'فرنش أو تأثير الكروم أو زخارف بسيطة على الأظافر من اختيارك.',
      excludes: 'وضع الطلاء أو الجل، والأحجار الكثيرة، والرسومات البارزة.',
      supplies: 'توفر المهنية الألوان والمساحيق والفرش.',
    },
    en: {
      name: 'Nail art (French, chrome, patterns)',
      short_description: 'Decoration added to your set: French, chrome or patterns. 30 min.',
      description:
        'Show a photo or describe your idea: the professional decorates nails that are already prepared, in addition to polish or gel.',
      includes: 'French tips, a chrome effect or simple patterns on the nails you choose.',
      excludes: 'The polish or gel itself, large numbers of rhinestones and raised designs.',
      supplies: 'The professional provides the colours, powders and brushes.',
    },
    es: {
      name: 'Nail art (francesa, cromo, dibujos)',
      short_description: 'Decoración añadida a sus uñas: francesa, cromo o dibujos. 30 min.',
      description:
        'Enseñe una foto o describa su idea: la profesional decora uñas ya preparadas, como complemento de un esmalte o un gel.',
      includes: 'Una francesa, un efecto cromo o dibujos sencillos en las uñas que usted elija.',
      excludes: 'El esmalte o el gel, los brillantes en gran cantidad y los dibujos en relieve.',
      supplies: 'La profesional aporta los colores, los polvos y los pinceles.',
    },
  },
  {
    slug: 'pedicure-semi',
    price: { base: 250, min: 200, max: 375 },
    minutes: 90,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Pédicure + vernis permanent',
      short_description: 'Forfait pédicure et vernis semi-permanent des pieds. 1 h 30.',
      description:
        'La professionnelle fait la pédicure complète, du bain de pieds aux talons, puis pose un vernis semi-permanent séché sous lampe.',
      includes:
        'Le bain de pieds, les ongles, les cuticules, les talons, l’hydratation et une couleur unie semi-permanente.',
      excludes: 'La dépose d’une ancienne pose, les décors et les soins médicaux des pieds.',
      supplies:
        'La professionnelle fournit la lampe, ses outils désinfectés, les produits et les serviettes.',
    },
    ar: {
      name: 'باديكير + طلاء دائم',
      short_description: 'باقة تجمع الباديكير والطلاء شبه الدائم للقدمين. ساعة ونصف.',
      description:
        'تنجز المهنية الباديكير كاملًا، من حمام القدمين إلى الكعبين، ثم تضع طلاءً شبه دائم يجفف تحت المصباح.',
      includes: 'حمام القدمين، والأظافر والجلد المحيط بها، والكعبان، والترطيب، ولون واحد شبه دائم.',
      excludes: 'إزالة طلاء سابق، والرسومات، والعناية الطبية بالقدمين.',
      supplies: 'توفر المهنية المصباح وأدواتها المعقمة والمواد والمناشف.',
    },
    en: {
      name: 'Pedicure + permanent polish',
      short_description: 'Pedicure and semi-permanent polish package for the feet. 1 h 30.',
      description:
        'The professional does the full pedicure, from the foot bath to the heels, then applies semi-permanent polish cured under a lamp.',
      includes:
        'The foot bath, nails, cuticles, heels, moisturising and one plain semi-permanent colour.',
      excludes: 'Removing an earlier set, nail art and medical foot care.',
      supplies: 'The professional provides the lamp, disinfected tools, products and towels.',
    },
    es: {
      name: 'Pedicura + esmalte permanente',
      short_description: 'Paquete de pedicura y esmalte semipermanente de pies. 1 h 30.',
      description:
        'La profesional hace la pedicura completa, del baño de pies a los talones, y aplica un esmalte semipermanente secado bajo la lámpara.',
      includes:
        'El baño de pies, las uñas, las cutículas, los talones, la hidratación y un color liso semipermanente.',
      excludes:
        'La retirada de un trabajo anterior, los diseños y los cuidados médicos de los pies.',
      supplies:
        'La profesional aporta la lámpara, sus herramientas desinfectadas, los productos y las toallas.',
    },
  },
  {
    slug: 'onglerie-premium',
    price: { base: 380, min: 300, max: 550 },
    isUnsurveyed: true,
    minutes: 120,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Manucure et pédicure complètes',
      short_description: 'Forfait mains et pieds, soins et vernis compris. 2 h.',
      description:
        'La professionnelle s’occupe de vos mains, puis de vos pieds : gommage, ongles, cuticules, talons et massage hydratant, avant la pose du vernis classique de votre choix.',
      includes:
        'La manucure, la pédicure, le gommage, le massage des mains et des pieds et le vernis classique.',
      excludes:
        'Le vernis semi-permanent, le rallongement, les décors et la dépose d’une ancienne pose.',
      supplies:
        'La professionnelle fournit ses outils désinfectés, les produits et les serviettes.',
    },
    ar: {
      name: 'مانيكير وباديكير كاملان',
      short_description: 'باقة لليدين والقدمين مع العناية والطلاء. ساعتان.',
      description:
        'تعتني المهنية بيديك ثم بقدميك: تقشير وأظافر وجلد محيط بها وكعبان وتدليك مرطب، ثم تضع الطلاء العادي من اختيارك.',
      includes: 'المانيكير، والباديكير، والتقشير، وتدليك اليدين والقدمين، والطلاء العادي.',
      excludes: 'الطلاء شبه الدائم، والتطويل، والرسومات، وإزالة طلاء أو تركيب سابق.',
      supplies: 'توفر المهنية أدواتها المعقمة والمواد والمناشف.',
    },
    en: {
      name: 'Full manicure and pedicure',
      short_description: 'Hands and feet package, care and polish included. 2 h.',
      description:
        'The professional takes care of your hands, then your feet: scrub, nails, cuticles, heels and a moisturising massage, before applying the classic polish you choose.',
      includes: 'The manicure, pedicure, scrub, hand and foot massage and classic polish.',
      excludes: 'Semi-permanent polish, extensions, nail art and removing an earlier set.',
      supplies: 'The professional provides disinfected tools, products and towels.',
    },
    es: {
      name: 'Manicura y pedicura completas',
      short_description: 'Paquete de manos y pies, con cuidados y esmalte incluidos. 2 h.',
      description:
        'La profesional se ocupa de sus manos y después de sus pies: exfoliación, uñas, cutículas, talones y masaje hidratante, antes de aplicar el esmalte clásico que usted elija.',
      includes:
        'La manicura, la pedicura, la exfoliación, el masaje de manos y pies y el esmalte clásico.',
      excludes:
        'El esmalte semipermanente, el alargamiento, los diseños y la retirada de un trabajo anterior.',
      supplies:
        'La profesional aporta sus herramientas desinfectadas, los productos y las toallas.',
    },
  },
]);
