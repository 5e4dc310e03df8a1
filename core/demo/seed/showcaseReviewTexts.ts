/*
 * Holds the hand-written reviews shown on the demo's businesses, each in four languages. The rows
 * are written as compact tuples, grouped by business; reviewsOf turns each group into objects that
 * carry the business's name, and the groups are spread into one flat list. This happens once, when
 * the module loads. seedShowcaseReviews then walks that list, finds the professional by name and
 * stores a dated review. Nothing here refers to a stored row: the name is the link to the
 * professional, and the place in the list is what the made-up booking and client ids are built
 * from.
 */
import { homeBusinesses, salonBusinesses } from './businesses';

/**
 * One text in each of four languages. All four fields are required, so a review that lacks a
 * translation does not compile. An empty text would still pass.
 */
export interface TranslatedText {
  /**
   * The version that seedShowcaseReviews stores as the review's comment; the other three are not
   * copied into the row.
   */
  fr: string;
  /**
   * Arabic reads from right to left, so an editor may display a line's quotes and comma in an
   * unexpected place. The order of the elements in the tuple decides, not how they look on screen.
   */
  ar: string;
  en: string;
  es: string;
}

/**
 * A review before it becomes a row. It has no id, booking, customer or date, because
 * seedShowcaseReviews makes those from the entry's index and from the moment of seeding. The
 * professional is given by name since the rows here are written without knowing any id.
 */
interface ShowcaseReview {
  /** A display name. */
  pro: string;
  /**
   * Passed on unchanged to the stored review. The type accepts any number; the rows below stay
   * between 3 and 5.
   */
  rating: number;
  /**
   * Written without the demo suffix, which seedShowcaseReviews appends. Adding it here would show
   * it twice.
   */
  author: string;
  /**
   * Whole days before the moment of seeding, not a date, so the reviews look equally recent
   * whenever the demo starts. With 4, the review is dated 4 * DAY_MS milliseconds before `now`, at
   * the same time of day in UTC.
   */
  daysAgo: number;
  text: TranslatedText;
}

/**
 * The order of the elements carries the meaning; the labels only document it. Rating and days are
 * both numbers, and the author and the four texts are all strings, so the compiler does not notice
 * two swapped values. [5, 4, ...] is a rating of 5 given 4 days ago, while [4, 5, ...] compiles
 * just as well and means a rating of 4 given 5 days ago.
 */
type Row = [
  rating: number,
  daysAgo: number,
  author: string,
  fr: string,
  ar: string,
  en: string,
  es: string,
];

/**
 * Gives each row of a group the same business name, so the name is written once, in the list of
 * businesses, and a renamed business keeps its reviews. The result keeps the order of the rows,
 * and an empty group adds nothing to the final list.
 */
const reviewsOf = (business: { name: string }, rows: readonly Row[]): ShowcaseReview[] =>
  rows.map(([rating, daysAgo, author, fr, ar, en, es]) => ({
    pro: business.name,
    rating,
    author,
    daysAgo,
    text: { fr, ar, en, es },
  }));

/**
 * Taken by position, not by name. Reordering homeBusinesses would silently move the reviews to
 * other businesses, and a review of a kitchen leak could end up under a beautician. Were the list
 * shorter than six, a variable would be undefined and reading its name in reviewsOf would throw
 * while the module loads.
 */
const [repairs, cleaning, studio, handyman, energy, beauty] = homeBusinesses;
/**
 * Also by position: the first three of salonBusinesses must stay in this order for the texts about
 * haircuts, shaves and car seats to fit.
 */
const [salon, barber, carWash] = salonBusinesses;

/**
 * The index in this flat list goes into the made-up booking and client ids. The three rows for
 * repairs take 0 to 2, so the first row for cleaning is 3. Inserting a row in the middle shifts
 * the index of every later one; adding a row to the last group's end shifts none. An entry whose
 * professional is not found still uses up its index. Within each group the rows run from the most
 * recent to the oldest, and seeding stores them in that same order.
 */
export const SHOWCASE_REVIEWS: readonly ShowcaseReview[] = [
  ...reviewsOf(repairs, [
    [
      5,
      4,
      'Imane B.',
      'La fuite de la cuisine a été réparée en moins d’une heure, et tout était propre au départ.',
      'أُصلح تسرب المطبخ في أقل من ساعة، وترك المكان نظيفًا عند المغادرة.',
      'The kitchen leak was fixed in under an hour, and everything was left clean.',
      'La fuga de la cocina quedó reparada en menos de una hora y todo quedó limpio.',
    ],
    [
      4,
      17,
      'Rachid T.',
      'Travail sérieux sur le tableau électrique. Dix minutes de retard, mais j’étais prévenu.',
      'عمل جاد على لوحة الكهرباء. تأخر عشر دقائق، لكنه أخبرني مسبقًا.',
      'Solid work on the fuse box. Ten minutes late, but I had been told.',
      'Trabajo serio en el cuadro eléctrico. Diez minutos de retraso, pero me avisaron.',
    ],
    [
      5,
      33,
      'Hélène M.',
      'Il a expliqué la panne avant de commencer et n’a changé que la pièce nécessaire.',
      'شرح العطل قبل أن يبدأ ولم يغيّر إلا القطعة اللازمة.',
      'He explained the fault before starting and replaced only the part that needed it.',
      'Explicó la avería antes de empezar y cambió solo la pieza necesaria.',
    ],
  ]),
  ...reviewsOf(cleaning, [
    [
      5,
      3,
      'Loubna K.',
      'Appartement impeccable, même derrière les meubles. Je reprends rendez-vous chaque quinzaine.',
      'شقة في غاية النظافة، حتى خلف الأثاث. أحجز كل أسبوعين.',
      'Spotless flat, even behind the furniture. I now book every other week.',
      'Piso impecable, incluso detrás de los muebles. Reservo cada dos semanas.',
    ],
    [
      5,
      12,
      'Omar S.',
      'Le jardin a changé de visage en une matinée, et les déchets verts sont partis avec eux.',
      'تغيّر وجه الحديقة في صباح واحد، وأخذوا معهم بقايا الأغصان.',
      'The garden was transformed in one morning, and they took the cuttings away.',
      'El jardín cambió por completo en una mañana y se llevaron los restos de poda.',
    ],
    [
      4,
      26,
      'Claire D.',
      'Ménage soigné et équipe ponctuelle. Il restait juste une trace sur une vitre.',
      'تنظيف متقن وفريق دقيق في الموعد. بقي أثر بسيط على زجاج إحدى النوافذ.',
      'Careful cleaning and a punctual team. Just one mark left on a window.',
      'Limpieza cuidada y equipo puntual. Solo quedó una marca en un cristal.',
    ],
    [
      4,
      41,
      'Youssef A.',
      'Voiture lavée devant chez moi pendant que je travaillais : pratique et bien fait.',
      'غُسلت سيارتي أمام المنزل وأنا أعمل: عملي ومتقن.',
      'Car washed outside my home while I worked: handy and well done.',
      'Lavaron el coche delante de casa mientras trabajaba: práctico y bien hecho.',
    ],
  ]),
  ...reviewsOf(studio, [
    [
      5,
      2,
      'Meryem L.',
      'Exactement la coupe que je voulais, sans sortir de chez moi. Une vraie écoute.',
      'القصّة التي أردتها تمامًا، دون أن أغادر بيتي. تعرف كيف تصغي.',
      'Exactly the cut I wanted, without leaving home. She really listens.',
      'Justo el corte que quería, sin salir de casa. Escucha de verdad.',
    ],
    [
      4,
      9,
      'Anas R.',
      'Dégradé propre et barbe bien taillée. Prévoyez un bon éclairage à la maison.',
      'تدريج نظيف ولحية مشذبة بعناية. احرصوا على إضاءة جيدة في البيت.',
      'Clean fade and a well-trimmed beard. Make sure the room is well lit.',
      'Degradado limpio y barba bien recortada. Conviene tener buena luz en casa.',
    ],
    [
      5,
      21,
      'Sofia G.',
      'Manucure parfaite deux semaines après. Matériel propre, sorti devant moi.',
      'مانيكير ما زال مثاليًا بعد أسبوعين. أدوات نظيفة فُتحت أمامي.',
      'Manicure still perfect two weeks later. Clean tools, unpacked in front of me.',
      'Manicura perfecta dos semanas después. Material limpio, abierto delante de mí.',
    ],
    [
      5,
      38,
      'Kenza F.',
      'Coiffure de fête réussie pour ma mère et pour moi, et à l’heure malgré les bouchons.',
      'تسريحة مناسبات ناجحة لي ولأمي، وفي الموعد رغم الازدحام.',
      'Lovely party hair for my mother and me, and on time despite the traffic.',
      'Peinado de fiesta perfecto para mi madre y para mí, y a la hora pese al tráfico.',
    ],
  ]),
  ...reviewsOf(handyman, [
    [
      4,
      6,
      'Mehdi Z.',
      'Étagères posées bien droites et trous rebouchés. Bon rapport qualité-prix.',
      'رفوف مثبتة باستقامة وثقوب مسدودة. جودة جيدة مقابل السعر.',
      'Shelves put up perfectly level and old holes filled. Good value.',
      'Estantes bien rectos y agujeros tapados. Buena relación calidad-precio.',
    ],
    [
      3,
      19,
      'Nadia H.',
      'Le travail est correct, mais il a fallu un second passage pour finir la haie.',
      'العمل مقبول، لكن احتاج الأمر إلى زيارة ثانية لإنهاء السياج النباتي.',
      'Decent work, but it took a second visit to finish the hedge.',
      'El trabajo está bien, pero hizo falta una segunda visita para terminar el seto.',
    ],
    [
      5,
      35,
      'Samir E.',
      'Meuble monté en une heure, avec le sourire. Je garde le contact dans mes favoris.',
      'رُكّب الأثاث في ساعة وبابتسامة. أحتفظ به في المفضلة.',
      'Furniture assembled in an hour, with a smile. Saved to my favourites.',
      'Mueble montado en una hora y con una sonrisa. Lo guardo en favoritos.',
    ],
  ]),
  ...reviewsOf(energy, [
    [
      5,
      5,
      'Aïcha N.',
      'Climatiseur nettoyé et silencieux à nouveau, juste avant les grandes chaleurs.',
      'نُظف المكيف وعاد هادئًا، قبل موجة الحر مباشرة.',
      'Air conditioner cleaned and quiet again, just before the heat.',
      'Aire acondicionado limpio y silencioso de nuevo, justo antes del calor.',
    ],
    [
      4,
      16,
      'Thomas P.',
      'Prise remplacée rapidement et conseils utiles pour la suite.',
      'استُبدل المقبس بسرعة مع نصائح مفيدة لما بعد.',
      'Socket replaced quickly, with useful advice for later.',
      'Enchufe cambiado rápidamente y consejos útiles para después.',
    ],
    [
      4,
      29,
      'Zineb O.',
      'Débouchage efficace. J’ai apprécié de connaître le prix avant le début.',
      'تسليك فعّال. أعجبني أن أعرف السعر قبل البدء.',
      'Drain cleared properly. I liked knowing the price before the start.',
      'Desatasco eficaz. Me gustó saber el precio antes de empezar.',
    ],
  ]),
  ...reviewsOf(beauty, [
    [
      5,
      3,
      'Ghita C.',
      'Douce, précise et très à l’écoute. Ma fille a adoré ses ongles.',
      'لطيفة ودقيقة وتحسن الإصغاء. أحبّت ابنتي أظافرها كثيرًا.',
      'Gentle, precise and attentive. My daughter loved her nails.',
      'Delicada, precisa y atenta. A mi hija le encantaron sus uñas.',
    ],
    [
      5,
      14,
      'Hicham V.',
      'Coupe soignée à la maison un dimanche matin : difficile de faire plus simple.',
      'قصّة متقنة في البيت صباح الأحد: لا شيء أسهل من ذلك.',
      'A careful haircut at home on a Sunday morning: it could not be simpler.',
      'Un corte cuidado en casa un domingo por la mañana: imposible más sencillo.',
    ],
    [
      4,
      30,
      'Laura I.',
      'Très beau brushing, qui a tenu toute la soirée. Un peu plus long que prévu.',
      'سشوار جميل جدًا صمد طوال السهرة. استغرق وقتًا أطول قليلًا من المتوقع.',
      'Beautiful blow-dry that lasted all evening. It took a little longer than planned.',
      'Un brushing precioso que aguantó toda la noche. Duró un poco más de lo previsto.',
    ],
  ]),
  ...reviewsOf(salon, [
    [
      5,
      2,
      'Salima J.',
      'Accueil chaleureux et salon très propre. On s’y sent bien dès la porte.',
      'استقبال دافئ وصالون نظيف جدًا. تشعرين بالراحة منذ الدخول.',
      'Warm welcome and a very clean salon. You feel at ease from the door.',
      'Acogida cálida y un salón muy limpio. Te sientes a gusto desde la puerta.',
    ],
    [
      4,
      10,
      'Emma W.',
      'Jolie couleur et bons conseils pour l’entretenir. Petite attente à l’arrivée.',
      'لون جميل ونصائح جيدة للعناية به. انتظار قصير عند الوصول.',
      'Lovely colour and good advice on keeping it. A short wait on arrival.',
      'Bonito color y buenos consejos para mantenerlo. Una pequeña espera al llegar.',
    ],
    [
      5,
      22,
      'Houda Q.',
      'La pédicure la plus relaxante que j’aie eue, avec un thé offert.',
      'أكثر باديكير مريح جربته، مع كأس شاي ضيافة.',
      'The most relaxing pedicure I have ever had, with tea on the house.',
      'La pedicura más relajante que he tenido, con un té de cortesía.',
    ],
    [
      4,
      37,
      'Rania X.',
      'Soin du visage agréable et peau plus lumineuse dès le lendemain.',
      'عناية لطيفة بالوجه وبشرة أكثر إشراقًا في اليوم التالي.',
      'Pleasant facial, and brighter skin the very next day.',
      'Tratamiento facial agradable y piel más luminosa al día siguiente.',
    ],
  ]),
  ...reviewsOf(barber, [
    [
      5,
      4,
      'Bilal U.',
      'Le meilleur dégradé de la médina, et l’heure du rendez-vous est respectée.',
      'أفضل تدريج في المدينة القديمة، ومع احترام الموعد.',
      'The best fade in the medina, and they keep to the appointment.',
      'El mejor degradado de la medina, y respetan la hora de la cita.',
    ],
    [
      5,
      15,
      'Antoine Y.',
      'Rasage à l’ancienne avec serviette chaude. Un vrai moment de détente.',
      'حلاقة تقليدية بمنشفة ساخنة. لحظة استرخاء حقيقية.',
      'Traditional shave with a hot towel. A real moment of calm.',
      'Afeitado tradicional con toalla caliente. Un verdadero momento de relax.',
    ],
    [
      4,
      28,
      'Ismaïl D.',
      'Bonne coupe pour mon fils, avec beaucoup de patience. La ruelle se trouve facilement.',
      'قصّة جيدة لابني مع كثير من الصبر. والزقاق سهل الإيجاد.',
      'Good haircut for my son, with plenty of patience. The lane is easy to find.',
      'Buen corte para mi hijo, con mucha paciencia. El callejón se encuentra fácilmente.',
    ],
  ]),
  ...reviewsOf(carWash, [
    [
      4,
      5,
      'Karim M.',
      'Intérieur aspiré à fond, même sous les sièges. Prix clair dès la réservation.',
      'تنظيف داخلي عميق حتى تحت المقاعد. السعر واضح منذ الحجز.',
      'Interior vacuumed thoroughly, even under the seats. Clear price from the start.',
      'Interior aspirado a fondo, incluso bajo los asientos. Precio claro desde la reserva.',
    ],
    [
      5,
      13,
      'Julie R.',
      'Ma voiture semblait neuve en sortant. Équipe souriante et rapide.',
      'بدت سيارتي كأنها جديدة. فريق مبتسم وسريع.',
      'My car looked new when I left. Friendly and quick team.',
      'Mi coche parecía nuevo al salir. Equipo amable y rápido.',
    ],
    [
      3,
      24,
      'Adil G.',
      'Lavage extérieur bien fait, mais j’ai attendu vingt minutes malgré le rendez-vous.',
      'غسل خارجي جيد، لكنني انتظرت عشرين دقيقة رغم الموعد.',
      'The outside was well washed, but I waited twenty minutes despite my booking.',
      'Buen lavado exterior, pero esperé veinte minutos a pesar de la cita.',
    ],
    [
      5,
      39,
      'Naïma S.',
      'Taches de café disparues des sièges. Je ne pensais pas que c’était possible.',
      'اختفت بقع القهوة من المقاعد. لم أكن أظن ذلك ممكنًا.',
      'The coffee stains are gone from the seats. I did not think it was possible.',
      'Las manchas de café desaparecieron de los asientos. No creía que fuera posible.',
    ],
  ]),
];
