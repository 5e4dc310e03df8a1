/*
 * Builds the price list and four-language descriptions of men's haircut, beard and face-care
 * services by passing one settings object and an array of literals to defineServices when the
 * module loads. Each entry pairs language-neutral facts (slug, price range, minutes, sometimes a
 * travel fee or flags) with French, Arabic, English and Spanish texts that carry the same six
 * fields. All entries reference the one GENERAL_TERMS value, so a change to it reaches the whole
 * list. The numbers and the prose are separate literals with nothing here linking them, so they
 * have to be edited together.
 */
import { defineServices } from '../defineServices';
import { GENERAL_TERMS } from '../terms';

/**
 * In entries without isUnsurveyed, min is 80% of base and max is 150%: base 50 gives 40 and 75,
 * base 200 gives 160 and 300. The flagged barber-premium departs from this with 180 to 400 around
 * 250, where the ratios would give 200 and 375. Each short_description ends with the duration in
 * words, so changing minutes from 60 means rewriting "1 h." in four languages. Some excludes texts
 * send the customer to another entry by its displayed name, not its slug: barber-coupe quotes
 * barber-coupe-barbe, and barber-soin-visage quotes barber-soin-visage-complet. Renaming a target
 * leaves those quotes stale.
 */
export const barber = defineServices({ salon_available: true }, [
  {
    slug: 'barber-coupe',
    price: { base: 50, min: 40, max: 75 },
    minutes: 30,
    travel_fee_dh: 20,
    is_popular: true,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Coupe homme',
      short_description: 'Coupe aux ciseaux ou à la tondeuse, finitions comprises. 30 min.',
      description:
        'Le coiffeur voit avec vous la longueur et le style, coupe aux ciseaux ou à la tondeuse, puis soigne les contours et la nuque.',
      includes: 'La coupe, les contours, la nuque et un coup de brosse pour finir.',
      excludes:
        'La barbe (choisissez « Coupe et barbe »), le shampoing, la couleur et les motifs rasés.',
      supplies: 'Le coiffeur fournit ses outils désinfectés, la cape et les produits de coiffage.',
    },
    ar: {
      name: 'حلاقة رجالية',
      short_description: 'قص بالمقص أو بآلة الحلاقة مع اللمسات الأخيرة. 30 دقيقة.',
      description:
        'يتفق معك الحلاق على الطول والتسريحة، ويقص الشعر بالمقص أو بآلة الحلاقة، ثم يعتني بالحواف والرقبة.',
      includes: 'القص، وتحديد الحواف، والرقبة، وتمشيط نهائي.',
      excludes: 'اللحية (اختر «حلاقة ولحية»)، وغسل الشعر، والصبغة، والرسومات المحلوقة.',
      supplies: 'يوفر الحلاق أدواته المعقمة والرداء ومواد التصفيف.',
    },
    en: {
      name: "Men's haircut",
      short_description: 'Scissor or clipper cut, finishing included. 30 min.',
      description:
        'The barber agrees the length and style with you, cuts with scissors or clippers, then tidies the outline and the neck.',
      includes: 'The cut, the outline, the neck and a final brush.',
      excludes: 'The beard (choose “Haircut and beard”), shampoo, colour and shaved patterns.',
      supplies: 'The barber provides disinfected tools, the cape and the styling products.',
    },
    es: {
      name: 'Corte hombre',
      short_description: 'Corte a tijera o a máquina, con acabados incluidos. 30 min.',
      description:
        'El barbero acuerda con usted el largo y el estilo, corta a tijera o a máquina y después cuida los contornos y la nuca.',
      includes: 'El corte, los contornos, la nuca y un cepillado final.',
      excludes: 'La barba (elija «Corte y barba»), el champú, el color y los dibujos rapados.',
      supplies:
        'El barbero aporta sus herramientas desinfectadas, la capa y los productos de peinado.',
    },
  },
  {
    slug: 'barber-coupe-barbe',
    price: { base: 70, min: 56, max: 105 },
    minutes: 60,
    travel_fee_dh: 20,
    is_popular: true,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Coupe et barbe',
      short_description: 'Forfait coupe de cheveux et taille de barbe. 1 h.',
      description:
        'Le coiffeur coupe vos cheveux selon le style choisi, puis taille la barbe, dessine ses contours et harmonise l’ensemble.',
      includes:
        'La coupe, la taille de la barbe et de la moustache, les contours et les finitions.',
      excludes: 'Le rasage à la serviette chaude, les soins du visage et la couleur.',
      supplies: 'Le coiffeur fournit ses outils désinfectés, la cape et les produits.',
    },
    ar: {
      name: 'حلاقة ولحية',
      short_description: 'باقة تجمع حلاقة الشعر وتشذيب اللحية. ساعة واحدة.',
      description:
        'يقص الحلاق شعرك حسب التسريحة التي تختارها، ثم يشذب اللحية ويحدد حوافها وينسق المظهر كله.',
      includes: 'قص الشعر، وتشذيب اللحية والشارب، وتحديد الحواف، واللمسات الأخيرة.',
      excludes: 'الحلاقة بالمنشفة الساخنة، والعناية بالوجه، والصبغة.',
      supplies: 'يوفر الحلاق أدواته المعقمة والرداء والمواد.',
    },
    en: {
      name: 'Haircut and beard',
      short_description: 'Haircut and beard trim package. 1 h.',
      description:
        'The barber cuts your hair in the style you choose, then trims the beard, defines its outline and balances the whole look.',
      includes: 'The haircut, the beard and moustache trim, the outlines and the finishing.',
      excludes: 'Hot-towel shave, facial care and colour.',
      supplies: 'The barber provides disinfected tools, the cape and the products.',
    },
    es: {
      name: 'Corte y barba',
      short_description: 'Paquete de corte de pelo y arreglo de barba. 1 h.',
      description:
        'El barbero le corta el pelo según el estilo elegido, después arregla la barba, define los contornos y armoniza el conjunto.',
      includes: 'El corte, el arreglo de barba y bigote, los contornos y los acabados.',
      excludes: 'El afeitado con toalla caliente, los cuidados faciales y el color.',
      supplies: 'El barbero aporta sus herramientas desinfectadas, la capa y los productos.',
    },
  },
  {
    slug: 'barber-barbe',
    price: { base: 20, min: 16, max: 30 },
    minutes: 20,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Taille de barbe',
      short_description: 'Barbe taillée et contours nets. 20 min.',
      description:
        'Le coiffeur taille la barbe à la longueur voulue, dessine les joues et le cou, puis égalise la moustache.',
      includes: 'La taille de la barbe et de la moustache et les contours.',
      excludes: 'La coupe de cheveux, le rasage complet et la couleur de barbe.',
      supplies: 'Le coiffeur fournit ses outils désinfectés et les produits.',
    },
    ar: {
      name: 'تشذيب اللحية',
      short_description: 'لحية مشذبة وحواف واضحة. 20 دقيقة.',
      description: 'يشذب الحلاق اللحية على الطول المطلوب، ويحدد الخدين والرقبة، ثم يسوّي الشارب.',
      includes: 'تشذيب اللحية والشارب وتحديد الحواف.',
      excludes: 'قص الشعر، وحلق اللحية بالكامل، وصبغ اللحية.',
      supplies: 'يوفر الحلاق أدواته المعقمة والمواد.',
    },
    en: {
      name: 'Beard trim',
      short_description: 'A trimmed beard with a clean outline. 20 min.',
      description:
        'The barber trims the beard to the length you want, defines the cheeks and neck, then evens out the moustache.',
      includes: 'The beard and moustache trim and the outline.',
      excludes: 'A haircut, a full shave and beard colouring.',
      supplies: 'The barber provides disinfected tools and the products.',
    },
    es: {
      name: 'Arreglo de barba',
      short_description: 'Barba recortada y contornos definidos. 20 min.',
      description:
        'El barbero recorta la barba al largo deseado, define las mejillas y el cuello e iguala el bigote.',
      includes: 'El recorte de barba y bigote y los contornos.',
      excludes: 'El corte de pelo, el afeitado completo y el color de barba.',
      supplies: 'El barbero aporta sus herramientas desinfectadas y los productos.',
    },
  },
  {
    slug: 'barber-gommage',
    price: { base: 70, min: 56, max: 105 },
    minutes: 30,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Gommage du visage',
      short_description: 'Peau nettoyée et débarrassée des cellules mortes. 30 min.',
      description:
        'Le professionnel nettoie la peau, applique un gommage doux par petits gestes circulaires, rince, puis hydrate le visage.',
      includes: 'Le nettoyage, le gommage, le rinçage et la crème hydratante.',
      excludes: 'L’extraction des points noirs, les masques et le rasage.',
      supplies:
        'Le professionnel fournit les produits et les serviettes. Signalez-lui toute allergie.',
    },
    ar: {
      name: 'تقشير الوجه',
      short_description: 'تنظيف البشرة وإزالة الخلايا الميتة. 30 دقيقة.',
      description: 'ينظف المهني البشرة ويضع مقشرًا لطيفًا بحركات دائرية خفيفة، ثم يشطف الوجه ويرطبه.',
      includes: 'التنظيف، والتقشير، والشطف، والكريم المرطب.',
      excludes: 'إزالة الرؤوس السوداء، والأقنعة، والحلاقة.',
      supplies: 'يوفر المهني المواد والمناشف. أخبره بأي حساسية لديك.',
    },
    en: {
      name: 'Face scrub',
      short_description: 'Clean skin, free of dead cells. 30 min.',
      description:
        'The professional cleanses the skin, applies a gentle scrub in small circular movements, rinses, then moisturises the face.',
      includes: 'Cleansing, the scrub, rinsing and moisturiser.',
      excludes: 'Blackhead removal, masks and shaving.',
      supplies: 'The professional provides the products and towels. Tell them about any allergy.',
    },
    es: {
      name: 'Exfoliación facial',
      short_description: 'Piel limpia y sin células muertas. 30 min.',
      description:
        'El profesional limpia la piel, aplica un exfoliante suave con pequeños movimientos circulares, aclara e hidrata el rostro.',
      includes: 'La limpieza, la exfoliación, el aclarado y la crema hidratante.',
      excludes: 'La extracción de puntos negros, las mascarillas y el afeitado.',
      supplies: 'El profesional aporta los productos y las toallas. Avísele de cualquier alergia.',
    },
  },
  {
    slug: 'barber-masque-noir',
    price: { base: 40, min: 32, max: 60 },
    minutes: 20,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Masque noir',
      short_description: 'Masque au charbon contre les points noirs. 20 min.',
      description:
        'Le professionnel nettoie le visage, applique le masque au charbon sur le nez, le front et le menton, le laisse sécher, puis le retire avec soin.',
      includes: 'Le nettoyage, la pose et le retrait du masque, et une lotion apaisante.',
      excludes: 'Le gommage, l’extraction à la main et les peaux irritées ou blessées.',
      supplies:
        'Le professionnel fournit le masque et les serviettes. Signalez-lui toute allergie.',
    },
    ar: {
      name: 'القناع الأسود',
      short_description: 'قناع بالفحم للتخلص من الرؤوس السوداء. 20 دقيقة.',
      description:
        'ينظف المهني الوجه ويضع قناع الفحم على الأنف والجبين والذقن، ويتركه حتى يجف ثم يزيله بعناية.',
      includes: 'التنظيف، ووضع القناع وإزالته، ومستحضر مهدئ.',
      excludes: 'التقشير، وإزالة الرؤوس السوداء يدويًا، والبشرة المتهيجة أو المجروحة.',
      supplies: 'يوفر المهني القناع والمناشف. أخبره بأي حساسية لديك.',
    },
    en: {
      name: 'Black mask',
      short_description: 'Charcoal mask against blackheads. 20 min.',
      description:
        'The professional cleanses the face, applies the charcoal mask to the nose, forehead and chin, lets it dry, then removes it with care.',
      includes: 'Cleansing, applying and removing the mask, and a soothing lotion.',
      excludes: 'A scrub, removal by hand, and irritated or broken skin.',
      supplies: 'The professional provides the mask and towels. Tell them about any allergy.',
    },
    es: {
      name: 'Mascarilla negra',
      short_description: 'Mascarilla de carbón contra los puntos negros. 20 min.',
      description:
        'El profesional limpia el rostro, aplica la mascarilla de carbón en la nariz, la frente y el mentón, la deja secar y la retira con cuidado.',
      includes: 'La limpieza, la aplicación y retirada de la mascarilla y una loción calmante.',
      excludes: 'La exfoliación, la extracción manual y las pieles irritadas o con heridas.',
      supplies: 'El profesional aporta la mascarilla y las toallas. Avísele de cualquier alergia.',
    },
  },
  {
    slug: 'barber-soin-visage',
    price: { base: 100, min: 80, max: 150 },
    minutes: 30,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Soin du visage basique',
      short_description: 'Nettoyage, gommage léger et hydratation. 30 min.',
      description:
        'Le professionnel nettoie la peau, fait un gommage léger, pose un masque adapté à votre peau et termine par une crème hydratante.',
      includes: 'Le nettoyage, le gommage léger, un masque et l’hydratation.',
      excludes:
        'La vapeur, l’extraction des points noirs et le massage. Pour en profiter, choisissez « Soin du visage complet ».',
      supplies:
        'Le professionnel fournit les produits et les serviettes. Signalez-lui toute allergie.',
    },
    ar: {
      name: 'عناية أساسية بالوجه',
      short_description: 'تنظيف وتقشير خفيف وترطيب. 30 دقيقة.',
      description:
        'ينظف المهني البشرة ويقشرها تقشيرًا خفيفًا، ويضع قناعًا مناسبًا لبشرتك، ثم يختم بكريم مرطب.',
      includes: 'التنظيف، والتقشير الخفيف، وقناع واحد، والترطيب.',
      excludes:
        'البخار، وإزالة الرؤوس السوداء، والتدليك. للاستفادة منها، اختر «عناية كاملة بالوجه».',
      supplies: 'يوفر المهني المواد والمناشف. أخبره بأي حساسية لديك.',
    },
    en: {
      name: 'Basic facial',
      short_description: 'Cleansing, light scrub and moisturising. 30 min.',
      description:
        'The professional cleanses the skin, does a light scrub, applies a mask suited to your skin and finishes with a moisturiser.',
      includes: 'Cleansing, a light scrub, one mask and moisturising.',
      excludes: 'Steam, blackhead removal and massage. To have them, choose “Full facial”.',
      supplies: 'The professional provides the products and towels. Tell them about any allergy.',
    },
    es: {
      name: 'Tratamiento facial básico',
      short_description: 'Limpieza, exfoliación suave e hidratación. 30 min.',
      description:
        'El profesional limpia la piel, hace una exfoliación suave, aplica una mascarilla adecuada a su piel y termina con una crema hidratante.',
      includes: 'La limpieza, la exfoliación suave, una mascarilla y la hidratación.',
      excludes:
        'El vapor, la extracción de puntos negros y el masaje. Para disfrutarlos, elija «Tratamiento facial completo».',
      supplies: 'El profesional aporta los productos y las toallas. Avísele de cualquier alergia.',
    },
  },
  {
    slug: 'barber-soin-visage-complet',
    price: { base: 200, min: 160, max: 300 },
    minutes: 60,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Soin du visage complet',
      short_description: 'Vapeur, gommage, points noirs, masque et massage. 1 h.',
      description:
        'Le professionnel nettoie la peau, ouvre les pores à la vapeur, fait le gommage, retire les points noirs, pose un masque et termine par un massage du visage et une crème hydratante.',
      includes:
        'Le nettoyage, la vapeur, le gommage, l’extraction des points noirs, un masque, le massage et l’hydratation.',
      excludes: 'Les soins médicaux, les traitements de l’acné et le rasage.',
      supplies:
        'Le professionnel fournit l’appareil à vapeur, les produits et les serviettes. Signalez-lui toute allergie.',
    },
    ar: {
      name: 'عناية كاملة بالوجه',
      short_description: 'بخار وتقشير وإزالة الرؤوس السوداء وقناع وتدليك. ساعة واحدة.',
      description:
        'ينظف المهني البشرة ويفتح المسام بالبخار، ثم يقشر الوجه ويزيل الرؤوس السوداء ويضع قناعًا، ويختم بتدليك الوجه وكريم مرطب.',
      includes:
        'التنظيف، والبخار، والتقشير، وإزالة الرؤوس السوداء، وقناع واحد، والتدليك، والترطيب.',
      excludes: 'العناية الطبية، وعلاج حب الشباب، والحلاقة.',
      supplies: 'يوفر المهني جهاز البخار والمواد والمناشف. أخبره بأي حساسية لديك.',
    },
    en: {
      name: 'Full facial',
      short_description: 'Steam, scrub, blackheads, mask and massage. 1 h.',
      description:
        'The professional cleanses the skin, opens the pores with steam, does the scrub, removes blackheads, applies a mask and finishes with a face massage and moisturiser.',
      includes:
        'Cleansing, steam, the scrub, blackhead removal, one mask, the massage and moisturising.',
      excludes: 'Medical care, acne treatment and shaving.',
      supplies:
        'The professional provides the steamer, products and towels. Tell them about any allergy.',
    },
    es: {
      name: 'Tratamiento facial completo',
      short_description: 'Vapor, exfoliación, puntos negros, mascarilla y masaje. 1 h.',
      description:
        'El profesional limpia la piel, abre los poros con vapor, hace la exfoliación, retira los puntos negros, aplica una mascarilla y termina con un masaje facial y una crema hidratante.',
      includes:
        'La limpieza, el vapor, la exfoliación, la extracción de puntos negros, una mascarilla, el masaje y la hidratación.',
      excludes: 'Los cuidados médicos, los tratamientos del acné y el afeitado.',
      supplies:
        'El profesional aporta el aparato de vapor, los productos y las toallas. Avísele de cualquier alergia.',
    },
  },
  {
    slug: 'barber-premium',
    price: { base: 250, min: 180, max: 400 },
    isUnsurveyed: true,
    minutes: 60,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Coupe et barbe à l’ancienne',
      short_description: 'Coupe, serviette chaude et rasage au coupe-chou. 1 h.',
      description:
        'Le coiffeur coupe vos cheveux aux ciseaux, prépare la peau avec une serviette chaude et du savon à barbe, dessine ou rase la barbe au coupe-chou, puis apaise la peau.',
      includes:
        'La coupe, la serviette chaude, la barbe au coupe-chou avec une lame neuve, le soin après-rasage et le coiffage.',
      excludes: 'La couleur, les soins du visage et les peaux irritées ou blessées.',
      supplies:
        'Le coiffeur fournit ses outils désinfectés, les lames neuves, les serviettes et les produits.',
    },
    ar: {
      name: 'حلاقة ولحية على الطريقة التقليدية',
      short_description: 'حلاقة ومنشفة ساخنة ولحية بالموس. ساعة واحدة.',
      description:
        'يقص الحلاق شعرك بالمقص، ويهيئ البشرة بمنشفة ساخنة وصابون الحلاقة، ويحدد اللحية أو يحلقها بالموس، ثم يهدئ البشرة.',
      includes:
        'قص الشعر، والمنشفة الساخنة، واللحية بالموس بشفرة جديدة، والعناية بعد الحلاقة، والتصفيف.',
      excludes: 'الصبغة، والعناية بالوجه، والبشرة المتهيجة أو المجروحة.',
      supplies: 'يوفر الحلاق أدواته المعقمة والشفرات الجديدة والمناشف والمواد.',
    },
    en: {
      name: 'Traditional cut and beard',
      short_description: 'Haircut, hot towel and straight-razor shave. 1 h.',
      description:
        'The barber cuts your hair with scissors, prepares the skin with a hot towel and shaving soap, shapes or shaves the beard with a straight razor, then soothes the skin.',
      includes:
        'The haircut, the hot towel, the beard done with a straight razor and a new blade, aftershave care and styling.',
      excludes: 'Colour, facials, and irritated or broken skin.',
      supplies: 'The barber provides disinfected tools, new blades, towels and the products.',
    },
    es: {
      name: 'Corte y barba tradicional',
      short_description: 'Corte, toalla caliente y afeitado a navaja. 1 h.',
      description:
        'El barbero le corta el pelo a tijera, prepara la piel con una toalla caliente y jabón de afeitar, perfila o afeita la barba a navaja y después calma la piel.',
      includes:
        'El corte, la toalla caliente, la barba a navaja con una hoja nueva, el cuidado para después del afeitado y el peinado.',
      excludes: 'El color, los cuidados faciales y las pieles irritadas o con heridas.',
      supplies:
        'El barbero aporta sus herramientas desinfectadas, las hojas nuevas, las toallas y los productos.',
    },
  },
]);
