/*
 * Builds the list of home handyman jobs a customer can book: furniture assembly, wall fixing and
 * small repairs by the hour. Each is a plain data record holding price bounds, a duration, a unit
 * to multiply by, shared terms and customer text in French, Arabic, English and Spanish. The
 * records and a closing entry built by technicalVisit go in one array to defineServices, together
 * with an options object for the whole list, and the result is exported. This runs once, when the
 * module is first imported, with technicalVisit called before defineServices because its result is
 * an array element.
 */
import { defineServices } from '../defineServices';
import { GENERAL_TERMS } from '../terms';
import { technicalVisit } from './technicalVisit';

/**
 * The numbers and the texts must change together, since nothing here derives one from the other.
 * Price and minutes are per unit: by the wording, three wall items at base come to 3 × 80 = 240
 * and 3 × 30 = 90 minutes, and the maximum of 10 items gives 300 minutes. Changing minutes on wall
 * fixing therefore means editing "30 min" in four short descriptions. Furniture assembly sends
 * customers to wall fixing by its quoted name, so a rename there must be repeated in the excludes
 * text of the same language. Keep min ≤ base ≤ max.
 */
export const bricolage = defineServices({ salon_available: false }, [
  {
    slug: 'montage-meuble',
    price: { base: 150, min: 100, max: 250 },
    isUnsurveyed: true,
    unit: { label: 'meuble', max: 6 },
    minutes: 60,
    travel_fee_dh: 20,
    is_popular: true,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Montage de meuble',
      short_description: 'Prix par meuble. Environ 1 h de montage chacun.',
      description:
        'Le professionnel déballe les pièces, monte le meuble d’après la notice, le met en place et vérifie qu’il est stable. Une unité correspond à un meuble simple en kit, soit environ une heure de travail : table, commode, étagère ou petit lit.',
      includes:
        'Le déballage, le montage, la mise en place dans la pièce et le regroupement des emballages.',
      excludes:
        'Les cuisines, les dressings et les grandes armoires, la fixation au mur (choisissez « Fixation murale ») et l’enlèvement des emballages.',
      supplies:
        'Vous fournissez le meuble, sa visserie et sa notice. Le professionnel apporte ses outils.',
    },
    ar: {
      name: 'تركيب أثاث',
      short_description: 'الثمن لكل قطعة أثاث. حوالي ساعة تركيب لكل قطعة.',
      description:
        'يخرج المهني القطع من التغليف ويركب الأثاث حسب دليل التركيب، ويضعه في مكانه ويتأكد من ثباته. الوحدة هي قطعة أثاث بسيطة جاهزة للتركيب، أي حوالي ساعة من العمل: طاولة أو خزانة أدراج أو رف أو سرير صغير.',
      includes: 'فتح التغليف، والتركيب، ووضع القطعة في مكانها، وجمع مواد التغليف.',
      excludes:
        'المطابخ وغرف الملابس والخزائن الكبيرة، والتثبيت على الجدار (اختر «تثبيت على الجدار»)، والتخلص من مواد التغليف.',
      supplies: 'توفر أنت الأثاث وبراغيه ودليل تركيبه. ويحضر المهني أدواته.',
    },
    en: {
      name: 'Furniture assembly',
      short_description: 'Price per piece of furniture. About 1 h of assembly each.',
      description:
        'The professional unpacks the parts, assembles the furniture following the instructions, puts it in place and checks that it is steady. One unit is one simple flat-pack item, about an hour’s work: a table, chest of drawers, shelf unit or small bed.',
      includes: 'Unpacking, assembly, putting it in place in the room and gathering the packaging.',
      excludes:
        'Kitchens, walk-in wardrobes and large wardrobes, fixing to the wall (choose “Wall fixing”) and taking the packaging away.',
      supplies:
        'You provide the furniture with its screws and instructions. The professional brings their tools.',
    },
    es: {
      name: 'Montaje de mueble',
      short_description: 'Precio por mueble. Alrededor de 1 h de montaje cada uno.',
      description:
        'El profesional desembala las piezas, monta el mueble según las instrucciones, lo coloca en su sitio y comprueba que queda estable. Una unidad corresponde a un mueble sencillo en kit, más o menos una hora de trabajo: mesa, cómoda, estantería o cama pequeña.',
      includes:
        'El desembalaje, el montaje, la colocación en la habitación y la recogida de los embalajes en un punto.',
      excludes:
        'Las cocinas, los vestidores y los armarios grandes, la fijación a la pared (elija «Fijación en pared») y la retirada de los embalajes.',
      supplies:
        'Usted aporta el mueble con sus tornillos y sus instrucciones. El profesional lleva sus herramientas.',
    },
  },
  {
    slug: 'fixation-murale',
    price: { base: 80, min: 50, max: 140 },
    isUnsurveyed: true,
    unit: { label: 'élément', max: 10 },
    minutes: 30,
    travel_fee_dh: 20,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Fixation murale',
      short_description: 'Prix par élément. 30 min chacun.',
      description:
        'Le professionnel repère l’emplacement avec vous, vérifie le niveau, perce et fixe l’élément avec les chevilles adaptées au mur. Une unité correspond à un élément : cadre, miroir, étagère, tringle ou support de télévision.',
      includes:
        'Le repérage, le perçage, la fixation, les vis et chevilles courantes et le nettoyage de la poussière.',
      excludes:
        'Les éléments de plus de 25 kg, les meubles hauts de cuisine, les murs qui demandent une fixation spéciale et le raccordement électrique.',
      supplies:
        'Vous fournissez l’élément à fixer et son support. Le professionnel apporte sa perceuse, ses outils et les chevilles courantes.',
    },
    ar: {
      name: 'تثبيت على الجدار',
      short_description: 'الثمن لكل عنصر. 30 دقيقة لكل واحد.',
      description:
        'يحدد المهني المكان معك ويتحقق من الاستواء، ثم يثقب الجدار ويثبت العنصر بالمثبتات المناسبة. الوحدة هي عنصر واحد: إطار أو مرآة أو رف أو قضيب ستائر أو حامل تلفاز.',
      includes: 'تحديد المكان، والثقب، والتثبيت، والبراغي والمثبتات الشائعة، وتنظيف الغبار.',
      excludes:
        'العناصر التي يزيد وزنها على 25 كيلوغرامًا، وخزائن المطبخ العلوية، والجدران التي تحتاج إلى تثبيت خاص، والتوصيل الكهربائي.',
      supplies:
        'توفر أنت العنصر المراد تثبيته وحامله. ويحضر المهني المثقاب وأدواته والمثبتات الشائعة.',
    },
    en: {
      name: 'Wall fixing',
      short_description: 'Price per item. 30 min each.',
      description:
        'The professional marks the spot with you, checks the level, drills and fixes the item with plugs that suit the wall. One unit is one item: a frame, mirror, shelf, curtain rail or TV bracket.',
      includes:
        'Marking, drilling, fixing, common screws and wall plugs, and cleaning up the dust.',
      excludes:
        'Items over 25 kg, kitchen wall units, walls that need special fixings and electrical connections.',
      supplies:
        'You provide the item and its bracket. The professional brings a drill, their tools and common wall plugs.',
    },
    es: {
      name: 'Fijación en pared',
      short_description: 'Precio por elemento. 30 min cada uno.',
      description:
        'El profesional marca el sitio con usted, comprueba el nivel, taladra y fija el elemento con los tacos adecuados para la pared. Una unidad corresponde a un elemento: cuadro, espejo, estante, barra de cortina o soporte de televisión.',
      includes:
        'El marcado, el taladrado, la fijación, los tornillos y tacos más comunes y la limpieza del polvo.',
      excludes:
        'Los elementos de más de 25 kg, los muebles altos de cocina, las paredes que requieran una fijación especial y la conexión eléctrica.',
      supplies:
        'Usted aporta el elemento y su soporte. El profesional lleva su taladro, sus herramientas y los tacos más comunes.',
    },
  },
  {
    slug: 'petits-travaux',
    price: { base: 100, min: 80, max: 150 },
    unit: { label: 'heure', max: 6 },
    minutes: 60,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Petits travaux',
      short_description: 'Prix par heure, pour les petites réparations de la maison.',
      description:
        'Préparez votre liste : le professionnel fait les petites réparations dans l’ordre que vous choisissez. Une unité correspond à une heure de travail : porte qui frotte, poignée, serrure simple, joint de silicone ou retouche de peinture.',
      includes: 'La main-d’œuvre et l’outillage courant. Dans la limite des heures réservées.',
      excludes:
        'Les matériaux et les pièces, la plomberie, l’électricité, la maçonnerie et l’enlèvement des gravats.',
      supplies:
        'Le professionnel apporte ses outils. Vous fournissez les pièces, la peinture et les matériaux, ou il les achète avec votre accord.',
    },
    ar: {
      name: 'إصلاحات صغيرة',
      short_description: 'الثمن بالساعة، للإصلاحات الصغيرة في المنزل.',
      description:
        'حضّر قائمتك: ينجز المهني الإصلاحات الصغيرة بالترتيب الذي تختاره. الوحدة هي ساعة عمل واحدة: باب يحتك، أو مقبض، أو قفل بسيط، أو عزل بالسيليكون، أو لمسات صباغة.',
      includes: 'اليد العاملة والأدوات الشائعة. في حدود الساعات المحجوزة.',
      excludes: 'المواد وقطع الغيار، والسباكة، والكهرباء، وأشغال البناء، ونقل الأنقاض.',
      supplies: 'يحضر المهني أدواته. وتوفر أنت القطع والصباغة والمواد، أو يشتريها هو بموافقتك.',
    },
    en: {
      name: 'Small repairs',
      short_description: 'Price per hour, for small repairs around the house.',
      description:
        'Prepare your list: the professional does the small repairs in the order you choose. One unit is one hour of work: a sticking door, a handle, a simple lock, a silicone seal or a paint touch-up.',
      includes: 'Labour and common tools. Up to the number of hours booked.',
      excludes: 'Materials and parts, plumbing, electrical work, masonry and taking rubble away.',
      supplies:
        'The professional brings their tools. You provide the parts, paint and materials, or they buy them with your consent.',
    },
    es: {
      name: 'Pequeños arreglos',
      short_description: 'Precio por hora, para pequeñas reparaciones de la casa.',
      description:
        'Prepare su lista: el profesional hace las pequeñas reparaciones en el orden que usted elija. Una unidad corresponde a una hora de trabajo: una puerta que roza, un tirador, una cerradura sencilla, un sellado de silicona o un retoque de pintura.',
      includes:
        'La mano de obra y las herramientas habituales. Dentro del límite de las horas reservadas.',
      excludes:
        'Los materiales y las piezas, la fontanería, la electricidad, la albañilería y la retirada de escombros.',
      supplies:
        'El profesional lleva sus herramientas. Usted aporta las piezas, la pintura y los materiales, o él los compra con su acuerdo.',
    },
  },
  technicalVisit('bricolage-visite-technique', 0),
]);
