/** Minutes, and the label in French, Arabic, English and Spanish. */
type DurationRow = readonly [minutes: number, fr: string, ar: string, en: string, es: string];

/** How long an entry of the agenda can be. */
export const DURATIONS: readonly DurationRow[] = [
  [15, '15 min', '15 د', '15 min', '15 min'],
  [30, '30 min', '30 د', '30 min', '30 min'],
  [45, '45 min', '45 د', '45 min', '45 min'],
  [60, '1 h', 'ساعة', '1 h', '1 h'],
  [90, '1 h 30', 'ساعة ونصف', '1 h 30 min', '1 h 30 min'],
  [120, '2 h', 'ساعتان', '2 h', '2 h'],
  [180, '3 h', '3 ساعات', '3 h', '3 h'],
  [240, '4 h', '4 ساعات', '4 h', '4 h'],
  [480, 'Journée (8 h)', 'يوم كامل (8 س)', 'Full day (8 h)', 'Jornada (8 h)'],
];
