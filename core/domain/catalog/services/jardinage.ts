/*
 * Describes the bookable garden jobs as plain data and hands them, in one call made when the
 * module loads, to defineServices, whose result is the export. Each entry pairs language-neutral
 * facts (slug, price range, minutes) with the same six texts in French, Arabic, English and
 * Spanish. The texts restate some of those facts in words, so numbers and wording have to change
 * together: 120 minutes appears as 2 hours in both short_description and includes, in four
 * languages. The terms come from the shared GENERAL_TERMS, so editing that constant affects all
 * these entries, and the car-wash ones too.
 */
import { defineServices } from '../defineServices';
import { GENERAL_TERMS } from '../terms';

/**
 * In each entry min is 80% of base and max is 150%: base 200 gives 160 and 300, base 70 gives 56
 * and 105. These are typed by hand, so a new base needs both bounds reworked. The longer packages
 * keep 100 per hour (200 for 120 minutes, 300 for 180, 400 for 240), while the one-hour jobs cost
 * 70 and are worded as starting prices. The excludes text of jardin-entretien quotes the displayed
 * name of jardin-premium in all four languages, so renaming that one breaks the pointer. Only the
 * first three entries set travel_fee_dh.
 */
export const jardinage = defineServices({ salon_available: false }, [
  {
    slug: 'jardin-entretien',
    price: { base: 200, min: 160, max: 300 },
    minutes: 120,
    travel_fee_dh: 20,
    is_popular: true,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Entretien de jardin',
      short_description: 'Forfait de 2 h pour l’entretien courant d’un petit jardin.',
      description:
        'Le professionnel fait le tour du jardin avec vous, puis s’occupe de ce qui compte le plus : arrosage, mauvaises herbes, fleurs fanées et petites tailles à la main.',
      includes:
        'L’arrosage, le désherbage à la main, la taille légère des arbustes et le ramassage des déchets verts en sacs. Dans la limite des 2 heures.',
      excludes:
        'La tonte et la taille à la machine, l’élagage des arbres, les plants et l’évacuation des sacs. Pour une intervention avec machines, choisissez « Entretien de jardin avec matériel fourni ».',
      supplies:
        'Le professionnel apporte ses outils à main. Vous fournissez le tuyau d’arrosage et les sacs.',
    },
    ar: {
      name: 'العناية بالحديقة',
      short_description: 'باقة من ساعتين للعناية العادية بحديقة صغيرة.',
      description:
        'يقوم المهني بجولة في الحديقة معك، ثم يهتم بالأهم: السقي والأعشاب الضارة والأزهار الذابلة والتشذيب اليدوي الخفيف.',
      includes:
        'السقي، وإزالة الأعشاب الضارة باليد، وتشذيب خفيف للشجيرات، وجمع المخلفات النباتية في أكياس. في حدود ساعتين.',
      excludes:
        'جز العشب والتشذيب بالآلات، وتقليم الأشجار، والشتلات، ونقل الأكياس. للعمل بالآلات، اختر «العناية بالحديقة مع توفير المعدات».',
      supplies: 'يحضر المهني أدواته اليدوية. وتوفر أنت خرطوم السقي والأكياس.',
    },
    en: {
      name: 'Garden maintenance',
      short_description: 'A 2-hour package for the regular care of a small garden.',
      description:
        'The professional walks round the garden with you, then takes care of what matters most: watering, weeds, faded flowers and light trimming by hand.',
      includes:
        'Watering, weeding by hand, light trimming of shrubs and bagging the green waste. Up to 2 hours in total.',
      excludes:
        'Mowing and machine trimming, tree pruning, plants and taking the bags away. For work with machines, choose “Garden maintenance, equipment included”.',
      supplies: 'The professional brings their hand tools. You provide the hose and the bags.',
    },
    es: {
      name: 'Mantenimiento de jardín',
      short_description: 'Paquete de 2 h para el cuidado habitual de un jardín pequeño.',
      description:
        'El profesional recorre el jardín con usted y se ocupa de lo más importante: riego, malas hierbas, flores marchitas y pequeños recortes a mano.',
      includes:
        'El riego, el deshierbe a mano, la poda ligera de arbustos y la recogida de los restos vegetales en bolsas. Dentro del límite de las 2 horas.',
      excludes:
        'El corte de césped y la poda a máquina, la poda de árboles, las plantas y la retirada de las bolsas. Para un trabajo con máquinas, elija «Mantenimiento de jardín con material incluido».',
      supplies:
        'El profesional lleva sus herramientas de mano. Usted aporta la manguera y las bolsas.',
    },
  },
  {
    slug: 'jardin-tonte',
    price: { base: 70, min: 56, max: 105 },
    minutes: 60,
    travel_fee_dh: 20,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Tonte de pelouse',
      short_description: 'Tonte d’une petite pelouse. 1 h.',
      description:
        'Le professionnel enlève ce qui gêne, tond la pelouse à la bonne hauteur, reprend les bords et ramasse l’herbe coupée. C’est un prix de départ, pour une petite pelouse entretenue.',
      includes:
        'La tonte, la finition des bords et la mise en sacs de l’herbe. Dans la limite d’une heure.',
      excludes:
        'Les herbes hautes ou les terrains à débroussailler, la taille des haies et l’évacuation des sacs.',
      supplies:
        'Le professionnel apporte sa tondeuse. Vous fournissez une prise électrique et les sacs.',
    },
    ar: {
      name: 'جز العشب',
      short_description: 'جز عشب مساحة صغيرة. ساعة واحدة.',
      description:
        'يزيل المهني ما يعيق العمل ويجز العشب على الارتفاع المناسب ويسوّي الحواف ويجمع العشب المقطوع. هذا ثمن ابتدائي لمساحة صغيرة معتنى بها.',
      includes: 'جز العشب، وتسوية الحواف، ووضع العشب في أكياس. في حدود ساعة واحدة.',
      excludes: 'الأعشاب العالية أو الأراضي المهملة، وتشذيب السياج النباتي، ونقل الأكياس.',
      supplies: 'يحضر المهني آلة جز العشب. وتوفر أنت مقبسًا كهربائيًا والأكياس.',
    },
    en: {
      name: 'Lawn mowing',
      short_description: 'Mowing of a small lawn. 1 h.',
      description:
        'The professional clears what is in the way, mows the lawn at the right height, tidies the edges and picks up the cut grass. This is a starting price, for a small, well-kept lawn.',
      includes: 'Mowing, trimming the edges and bagging the grass. Up to one hour in total.',
      excludes: 'Tall grass or overgrown land, hedge trimming and taking the bags away.',
      supplies: 'The professional brings a mower. You provide a power socket and the bags.',
    },
    es: {
      name: 'Corte de césped',
      short_description: 'Corte de un césped pequeño. 1 h.',
      description:
        'El profesional aparta lo que estorba, corta el césped a la altura adecuada, repasa los bordes y recoge la hierba cortada. Es un precio de partida, para un césped pequeño y cuidado.',
      includes:
        'El corte, el repaso de los bordes y la recogida de la hierba en bolsas. Dentro del límite de una hora.',
      excludes:
        'La hierba alta o los terrenos por desbrozar, la poda de setos y la retirada de las bolsas.',
      supplies: 'El profesional lleva su cortacésped. Usted aporta un enchufe y las bolsas.',
    },
  },
  {
    slug: 'jardin-taille',
    price: { base: 70, min: 56, max: 105 },
    minutes: 60,
    travel_fee_dh: 20,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Taille de haies',
      short_description: 'Taille d’une petite haie ou de quelques arbustes. 1 h.',
      description:
        'Le professionnel taille les côtés, puis le dessus, à la hauteur que vous choisissez, et ramasse les branches coupées. C’est un prix de départ, pour une petite haie de moins de 2 m de haut.',
      includes: 'La taille, la finition et la mise en sacs des coupes. Dans la limite d’une heure.',
      excludes:
        'Les haies de plus de 2 m, l’élagage ou l’abattage des arbres et l’évacuation des sacs.',
      supplies:
        'Le professionnel apporte son taille-haie et ses outils. Vous fournissez une prise électrique et les sacs.',
    },
    ar: {
      name: 'تشذيب السياج النباتي',
      short_description: 'تشذيب سياج صغير أو بعض الشجيرات. ساعة واحدة.',
      description:
        'يشذب المهني الجوانب ثم الأعلى على الارتفاع الذي تختاره، ويجمع الأغصان المقطوعة. هذا ثمن ابتدائي لسياج صغير يقل ارتفاعه عن مترين.',
      includes: 'التشذيب، واللمسات الأخيرة، ووضع الأغصان في أكياس. في حدود ساعة واحدة.',
      excludes: 'السياج الذي يتجاوز ارتفاعه مترين، وتقليم الأشجار أو قطعها، ونقل الأكياس.',
      supplies: 'يحضر المهني آلة التشذيب وأدواته. وتوفر أنت مقبسًا كهربائيًا والأكياس.',
    },
    en: {
      name: 'Hedge trimming',
      short_description: 'Trimming of a small hedge or a few shrubs. 1 h.',
      description:
        'The professional trims the sides, then the top, at the height you choose, and picks up the cut branches. This is a starting price, for a small hedge under 2 m high.',
      includes: 'Trimming, finishing and bagging the cuttings. Up to one hour in total.',
      excludes: 'Hedges over 2 m, pruning or felling trees and taking the bags away.',
      supplies:
        'The professional brings a hedge trimmer and their tools. You provide a power socket and the bags.',
    },
    es: {
      name: 'Poda de setos',
      short_description: 'Poda de un seto pequeño o de algunos arbustos. 1 h.',
      description:
        'El profesional recorta los lados y después la parte de arriba, a la altura que usted elija, y recoge las ramas cortadas. Es un precio de partida, para un seto pequeño de menos de 2 m de alto.',
      includes:
        'La poda, el acabado y la recogida de los restos en bolsas. Dentro del límite de una hora.',
      excludes: 'Los setos de más de 2 m, la poda o tala de árboles y la retirada de las bolsas.',
      supplies:
        'El profesional lleva su cortasetos y sus herramientas. Usted aporta un enchufe y las bolsas.',
    },
  },
  {
    slug: 'jardin-desherbage',
    price: { base: 70, min: 56, max: 105 },
    minutes: 60,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Désherbage',
      short_description: 'Désherbage à la main d’un massif ou d’une allée. 1 h.',
      description:
        'Le professionnel arrache les mauvaises herbes avec leurs racines, sans abîmer vos plantations, puis laisse la terre propre. C’est un prix de départ, pour une petite surface.',
      includes:
        'L’arrachage à la main, le nettoyage de la surface et la mise en sacs. Dans la limite d’une heure.',
      excludes: 'Le débroussaillage, les désherbants chimiques et l’évacuation des sacs.',
      supplies: 'Le professionnel apporte ses outils à main. Vous fournissez les sacs.',
    },
    ar: {
      name: 'إزالة الأعشاب الضارة',
      short_description: 'إزالة الأعشاب باليد من حوض أو ممر. ساعة واحدة.',
      description:
        'يقتلع المهني الأعشاب الضارة من جذورها دون الإضرار بنباتاتك، ويترك التربة نظيفة. هذا ثمن ابتدائي لمساحة صغيرة.',
      includes: 'الاقتلاع باليد، وتنظيف المساحة، ووضع الأعشاب في أكياس. في حدود ساعة واحدة.',
      excludes: 'إزالة الأحراش، والمبيدات الكيميائية، ونقل الأكياس.',
      supplies: 'يحضر المهني أدواته اليدوية. وتوفر أنت الأكياس.',
    },
    en: {
      name: 'Weeding',
      short_description: 'Weeding by hand of one flower bed or path. 1 h.',
      description:
        'The professional pulls out the weeds with their roots, without harming your plants, and leaves the soil clean. This is a starting price, for a small area.',
      includes:
        'Weeding by hand, cleaning the area and bagging the weeds. Up to one hour in total.',
      excludes: 'Clearing undergrowth, chemical weedkillers and taking the bags away.',
      supplies: 'The professional brings their hand tools. You provide the bags.',
    },
    es: {
      name: 'Eliminación de malas hierbas',
      short_description: 'Deshierbe a mano de un parterre o un camino. 1 h.',
      description:
        'El profesional arranca las malas hierbas de raíz, sin dañar sus plantas, y deja la tierra limpia. Es un precio de partida, para una superficie pequeña.',
      includes:
        'El deshierbe a mano, la limpieza de la superficie y la recogida en bolsas. Dentro del límite de una hora.',
      excludes: 'El desbroce, los herbicidas químicos y la retirada de las bolsas.',
      supplies: 'El profesional lleva sus herramientas de mano. Usted aporta las bolsas.',
    },
  },
  {
    slug: 'jardin-feuilles',
    price: { base: 70, min: 56, max: 105 },
    minutes: 60,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Ramassage des feuilles',
      short_description: 'Ramassage des feuilles mortes du jardin ou de la cour. 1 h.',
      description:
        'Le professionnel ratisse la pelouse, balaie les allées et la cour, puis met les feuilles en sacs. C’est un prix de départ, pour un petit jardin.',
      includes: 'Le ratissage, le balayage et la mise en sacs. Dans la limite d’une heure.',
      excludes: 'Le nettoyage des toits et des gouttières et l’évacuation des sacs.',
      supplies: 'Le professionnel apporte son râteau et son balai. Vous fournissez les sacs.',
    },
    ar: {
      name: 'جمع الأوراق',
      short_description: 'جمع الأوراق اليابسة من الحديقة أو الفناء. ساعة واحدة.',
      description:
        'يمشط المهني العشب ويكنس الممرات والفناء، ثم يضع الأوراق في أكياس. هذا ثمن ابتدائي لحديقة صغيرة.',
      includes: 'التمشيط، والكنس، ووضع الأوراق في أكياس. في حدود ساعة واحدة.',
      excludes: 'تنظيف الأسطح والمزاريب، ونقل الأكياس.',
      supplies: 'يحضر المهني المشط والمكنسة. وتوفر أنت الأكياس.',
    },
    en: {
      name: 'Leaf clearing',
      short_description: 'Clearing dead leaves from the garden or courtyard. 1 h.',
      description:
        'The professional rakes the lawn, sweeps the paths and the courtyard, then bags the leaves. This is a starting price, for a small garden.',
      includes: 'Raking, sweeping and bagging. Up to one hour in total.',
      excludes: 'Cleaning roofs and gutters and taking the bags away.',
      supplies: 'The professional brings a rake and a broom. You provide the bags.',
    },
    es: {
      name: 'Recogida de hojas',
      short_description: 'Recogida de las hojas secas del jardín o del patio. 1 h.',
      description:
        'El profesional rastrilla el césped, barre los caminos y el patio y mete las hojas en bolsas. Es un precio de partida, para un jardín pequeño.',
      includes:
        'El rastrillado, el barrido y la recogida en bolsas. Dentro del límite de una hora.',
      excludes: 'La limpieza de tejados y canalones y la retirada de las bolsas.',
      supplies: 'El profesional lleva su rastrillo y su escoba. Usted aporta las bolsas.',
    },
  },
  {
    slug: 'jardin-nettoyage-complet',
    price: { base: 400, min: 320, max: 600 },
    minutes: 240,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Nettoyage complet du jardin',
      short_description: 'Forfait de 4 h pour remettre un jardin en état.',
      description:
        'Le professionnel remet en état un jardin resté sans entretien : il débarrasse les déchets verts, désherbe, tond, taille, puis nettoie les allées.',
      includes:
        'Le désherbage, la tonte, la taille des haies et des arbustes, le ramassage des feuilles, le balayage des allées et la mise en sacs. Dans la limite des 4 heures.',
      excludes:
        'L’élagage ou l’abattage des arbres, l’enlèvement des gravats et des encombrants, les plants et l’évacuation des sacs.',
      supplies:
        'Le professionnel apporte ses outils et ses machines. Vous fournissez l’eau, une prise électrique et les sacs.',
    },
    ar: {
      name: 'تنظيف كامل للحديقة',
      short_description: 'باقة من 4 ساعات لإعادة الحديقة إلى حالة جيدة.',
      description:
        'يعيد المهني حديقة مهملة إلى حالة جيدة: يزيل المخلفات النباتية والأعشاب الضارة، ويجز العشب ويشذب النباتات، ثم ينظف الممرات.',
      includes:
        'إزالة الأعشاب الضارة، وجز العشب، وتشذيب السياج والشجيرات، وجمع الأوراق، وكنس الممرات، ووضع المخلفات في أكياس. في حدود 4 ساعات.',
      excludes: 'تقليم الأشجار أو قطعها، ونقل الأنقاض والأغراض الكبيرة، والشتلات، ونقل الأكياس.',
      supplies: 'يحضر المهني أدواته وآلاته. وتوفر أنت الماء ومقبسًا كهربائيًا والأكياس.',
    },
    en: {
      name: 'Full garden clean-up',
      short_description: 'A 4-hour package to get a garden back into shape.',
      description:
        'The professional gets a neglected garden back into shape: they clear the green waste, weed, mow and trim, then clean the paths.',
      includes:
        'Weeding, mowing, trimming hedges and shrubs, clearing leaves, sweeping the paths and bagging. Up to 4 hours in total.',
      excludes:
        'Pruning or felling trees, taking away rubble and bulky items, plants and taking the bags away.',
      supplies:
        'The professional brings their tools and machines. You provide water, a power socket and the bags.',
    },
    es: {
      name: 'Limpieza completa del jardín',
      short_description: 'Paquete de 4 h para poner a punto un jardín.',
      description:
        'El profesional pone a punto un jardín descuidado: retira los restos vegetales, quita las malas hierbas, corta el césped, poda y limpia los caminos.',
      includes:
        'El deshierbe, el corte del césped, la poda de setos y arbustos, la recogida de hojas, el barrido de los caminos y la recogida en bolsas. Dentro del límite de las 4 horas.',
      excludes:
        'La poda o tala de árboles, la retirada de escombros y objetos voluminosos, las plantas y la retirada de las bolsas.',
      supplies:
        'El profesional lleva sus herramientas y máquinas. Usted aporta el agua, un enchufe y las bolsas.',
    },
  },
  {
    slug: 'jardin-premium',
    price: { base: 300, min: 240, max: 450 },
    minutes: 180,
    terms: GENERAL_TERMS,
    fr: {
      name: 'Entretien de jardin avec matériel fourni',
      short_description: 'Forfait de 3 h, tondeuse, taille-haie et outils apportés.',
      description:
        'Le professionnel arrive avec sa tondeuse, son taille-haie et ses outils, et entretient tout le jardin : pelouse, haies, massifs, puis allées. Vous n’avez rien à préparer.',
      includes:
        'La tonte, la taille des haies de moins de 2 m, le désherbage, l’arrosage et la mise en sacs. Dans la limite des 3 heures.',
      excludes: 'L’élagage ou l’abattage des arbres, les plants et l’évacuation des sacs.',
      supplies:
        'Le professionnel apporte la tondeuse, le taille-haie, les outils et les sacs. Vous donnez accès à l’eau et à une prise électrique.',
    },
    ar: {
      name: 'العناية بالحديقة مع توفير المعدات',
      short_description: 'باقة من 3 ساعات، مع إحضار آلة جز العشب وآلة التشذيب والأدوات.',
      description:
        'يأتي المهني بآلة جز العشب وآلة التشذيب وأدواته، ويعتني بالحديقة كلها: العشب والسياج والأحواض ثم الممرات. لا تحتاج إلى تحضير أي شيء.',
      includes:
        'جز العشب، وتشذيب السياج الذي يقل ارتفاعه عن مترين، وإزالة الأعشاب الضارة، والسقي، ووضع المخلفات في أكياس. في حدود 3 ساعات.',
      excludes: 'تقليم الأشجار أو قطعها، والشتلات، ونقل الأكياس.',
      supplies:
        'يحضر المهني آلة جز العشب وآلة التشذيب والأدوات والأكياس. وتوفر أنت الماء ومقبسًا كهربائيًا.',
    },
    en: {
      name: 'Garden maintenance, equipment included',
      short_description: 'A 3-hour package, with mower, hedge trimmer and tools brought to you.',
      description:
        'The professional arrives with a mower, a hedge trimmer and tools, and takes care of the whole garden: lawn, hedges and flower beds, then the paths. You have nothing to prepare.',
      includes:
        'Mowing, trimming hedges under 2 m, weeding, watering and bagging. Up to 3 hours in total.',
      excludes: 'Pruning or felling trees, plants and taking the bags away.',
      supplies:
        'The professional brings the mower, hedge trimmer, tools and bags. You give access to water and a power socket.',
    },
    es: {
      name: 'Mantenimiento de jardín con material incluido',
      short_description: 'Paquete de 3 h, con cortacésped, cortasetos y herramientas incluidos.',
      description:
        'El profesional llega con su cortacésped, su cortasetos y sus herramientas y cuida todo el jardín: césped, setos, parterres y caminos. Usted no tiene que preparar nada.',
      includes:
        'El corte del césped, la poda de setos de menos de 2 m, el deshierbe, el riego y la recogida en bolsas. Dentro del límite de las 3 horas.',
      excludes: 'La poda o tala de árboles, las plantas y la retirada de las bolsas.',
      supplies:
        'El profesional lleva el cortacésped, el cortasetos, las herramientas y las bolsas. Usted facilita el acceso al agua y a un enchufe.',
    },
  },
]);
