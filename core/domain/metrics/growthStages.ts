/**
 * Holds the ladder on which the platform's growth is placed: each stage joins a valuation range,
 * the targets that complete it and the advice shown for it. Order matters, because the current
 * stage is the first one with a missed target, so a metric that falls back can return the platform
 * to an earlier stage. The growth target stands in the second stage alone, yet growth below 15
 * holds the platform there however large its other figures are. Revenue targets are in cents while
 * the ranges are in dirhams: 80,000,000 there means 800,000 DH.
 */
export interface GrowthStage {
  /**
   * Must stay unique along the ladder; the tests look for `lancement` and `1md` by this value, so
   * renaming either breaks them.
   */
  readonly id: string;
  /** The valuation range of the stage, in dirhams. */
  readonly fromDh: number;
  /**
   * Equals the `fromDh` of the next stage, so that the value does not drop when a stage is
   * completed: the first ends at 3,000,000, where the second begins. Change both together.
   */
  readonly toDh: number;
  /**
   * Speaks of dollars from the second stage on, while the range is in dirhams; at about 10 DH to
   * the dollar, 1 million dollars matches that stage's upper end of 10,000,000.
   */
  readonly title: string;
  /**
   * Text for display, from which nothing is calculated. It repeats the range by hand, so a change
   * to `fromDh` or `toDh` has to be made here too.
   */
  readonly valuation: string;
  /** The least that each growth metric must reach. */
  readonly targets: Readonly<
    Partial<
      Record<
        'activePros' | 'completed30' | 'returningRate' | 'growthPct' | 'revenue30Cents',
        number
      >
    >
  >;
  /**
   * One sentence on what an investor looks for at this stage; it should keep matching the targets,
   * such as returning customers where `returningRate` is one of them.
   */
  readonly why: string;
  /**
   * Follows one line across the stages: no commission at first, then a small fixed amount, then a
   * percentage, then subscriptions. A change to one stage can contradict its neighbours.
   */
  readonly money: readonly string[];
  /**
   * Between one and four entries, as in `money`, so a layout cannot count on a fixed number.
   */
  readonly marketing: readonly string[];
  /**
   * Worded as infinitives, naming the thing not to do, whereas `money` and `marketing` give
   * instructions in the imperative. An entry moved between the lists has to be reworded, or it
   * would advise the opposite.
   */
  readonly avoid: readonly string[];
}

/** What rebuilding the product would cost, in dirhams. */
export const REBUILD_COST_DH = { low: 425_000, high: 1_300_000 } as const;

/** Advice for the founders, in French like the rest of their tools. */
export const GROWTH_STAGES: readonly [GrowthStage, ...GrowthStage[]] = [
  {
    id: 'lancement',
    fromDh: 1_000_000,
    toDh: 3_000_000,
    title: 'Lancement : prouver que ça marche',
    valuation: '≈ 1 à 3 M DH (100 000 à 300 000 $)',
    targets: { activePros: 5, completed30: 20 },
    why: 'À ce stade, un investisseur regarde l’équipe, le produit et les premières preuves : de vrais clients qui réservent et des professionnels qui reviennent chaque semaine.',
    money: [
      'Ne prenez aucune commission : les professionnels gardent tout ce qu’ils gagnent.',
      'Notez ce que chaque prestation aurait rapporté, pour choisir plus tard le bon tarif.',
    ],
    marketing: [
      'Recrutez les premiers professionnels en personne, dans leur salon ou sur leur lieu de travail.',
      'Demandez à chacun de partager son lien de réservation Kavo avec ses clients habituels.',
      'Concentrez-vous sur un ou deux quartiers jusqu’à ce que chaque demande trouve une réponse.',
      'Demandez un avis après chaque prestation.',
    ],
    avoid: [
      'Payer de la publicité avant d’avoir des avis.',
      'Ouvrir une autre ville ou de nouveaux métiers trop tôt.',
      'Prélever une commission avant d’avoir gagné la confiance des professionnels.',
    ],
  },
  {
    id: '1m',
    fromDh: 3_000_000,
    toDh: 10_000_000,
    title: 'Vers 1 million de dollars : la traction à Marrakech',
    valuation: '≈ 1 M$ (≈ 10 M DH)',
    targets: { activePros: 50, completed30: 500, returningRate: 30, growthPct: 15 },
    why: 'L’investisseur cherche une croissance régulière et des clients qui reviennent d’eux-mêmes : c’est la preuve que Kavo répond à un vrai besoin à Marrakech.',
    money: [
      'Introduisez un petit montant fixe par prestation terminée.',
      'Annoncez-le à l’avance et expliquez ce que Kavo apporte en échange.',
      'Laissez gratuites les premières prestations de chaque nouveau professionnel.',
      'Suivez chaque mois ce que rapporte et ce que coûte une réservation.',
    ],
    marketing: [
      'Avancez quartier par quartier, avec assez de professionnels avant d’inviter les clients.',
      'Faites du lien de réservation de chaque professionnel votre premier canal.',
      'Récompensez les clients et les professionnels qui en amènent d’autres.',
      'Nouez des partenariats avec des résidences, des riads et des commerces de quartier.',
    ],
    avoid: [
      'Acheter la croissance à coups de remises.',
      'Ouvrir une deuxième ville avant que Marrakech grandisse sans vous.',
    ],
  },
  {
    id: '10m',
    fromDh: 10_000_000,
    toDh: 100_000_000,
    title: 'Vers 10 millions de dollars : plusieurs villes et de vrais revenus',
    valuation: '≈ 10 M$ (≈ 100 M DH)',
    targets: {
      activePros: 1500,
      completed30: 15_000,
      returningRate: 40,
      revenue30Cents: 80_000_000,
    },
    why: 'L’investisseur veut voir que la méthode de Marrakech fonctionne dans d’autres villes et que chaque réservation rapporte plus qu’elle ne coûte.',
    money: [
      'Passez à un pourcentage par prestation quand le paiement en ligne est en place.',
      'Proposez aux salons un abonnement pour leur agenda, leur équipe et leur fidélité.',
      'Vérifiez la rentabilité ville par ville.',
    ],
    marketing: [
      'Ouvrez une ville à la fois, avec un responsable sur place.',
      'Reprenez dans chaque ville ce qui a marché à Marrakech : recrutement en personne, liens partagés, avis.',
      'Commencez la publicité payante là où les avis sont déjà nombreux.',
    ],
    avoid: [
      'Ouvrir plusieurs villes en même temps.',
      'Augmenter la commission sans apporter de nouveau service.',
    ],
  },
  {
    id: '100m',
    fromDh: 100_000_000,
    toDh: 1_000_000_000,
    title: 'Vers 100 millions de dollars : leader national',
    valuation: '≈ 100 M$ (≈ 1 Md DH)',
    targets: {
      activePros: 15_000,
      completed30: 150_000,
      returningRate: 50,
      revenue30Cents: 800_000_000,
    },
    why: 'L’investisseur paie pour une position que les autres ne peuvent plus rattraper : la marque à laquelle tout le pays pense pour un service à domicile ou en salon.',
    money: [
      'Développez les abonnements et les logiciels de gestion pour les salons.',
      'Ajoutez des services utiles aux professionnels : assurance, matériel, avances.',
      'Proposez des contrats aux entreprises, aux hôtels et aux résidences.',
    ],
    marketing: [
      'Faites connaître la marque dans tout le pays.',
      'Couvrez toutes les grandes villes, puis les villes moyennes.',
    ],
    avoid: ['Laisser baisser la qualité des professionnels pour grandir plus vite.'],
  },
  {
    id: '1md',
    fromDh: 1_000_000_000,
    toDh: 10_000_000_000,
    title: 'Au-delà d’un milliard de dollars : leader régional',
    valuation: '≥ 1 Md$',
    targets: { revenue30Cents: 8_000_000_000 },
    why: 'À cette échelle, l’investisseur attend un leader dans plusieurs pays, rentable et prêt pour la bourse ou pour un grand rachat.',
    money: [
      'Réunissez paiements, abonnements et logiciels dans une seule offre pour toute la région.',
    ],
    marketing: [
      'Entrez dans chaque nouveau pays avec une équipe locale et la méthode déjà éprouvée.',
    ],
    avoid: ['Copier le modèle marocain sans l’adapter aux habitudes de chaque pays.'],
  },
];
