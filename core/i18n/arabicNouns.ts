/**
 * The forms of one counted noun: Arabic changes the noun with the number before it, and says one
 * and two without a number.
 */
export interface ArabicNoun {
  /** One, where the context already says how many. */
  one: string;
  /** One, said in words. */
  oneFull: string;
  two: string;
  /** Two, after a preposition or as an object. */
  twoGen: string;
  /** After a number that ends in 03 to 10. */
  few: string;
  /** After a number that ends in 11 to 99. */
  many: string;
  /** After a round hundred; without it, `many` loses its accusative ending. */
  hundred?: string;
}

const noun = (
  one: string,
  oneFull: string,
  two: string,
  twoGen: string,
  few: string,
  many: string,
): ArabicNoun => ({ one, oneFull, two, twoGen, few, many });

export const AR_NOUNS = {
  service: noun('خدمة', 'خدمة واحدة', 'خدمتان', 'خدمتين', 'خدمات', 'خدمة'),
  review: noun('تقييم', 'تقييم واحد', 'تقييمان', 'تقييمين', 'تقييمات', 'تقييمًا'),
  appointment: noun('موعد', 'موعد واحد', 'موعدان', 'موعدين', 'مواعيد', 'موعدًا'),
  result: noun('نتيجة', 'نتيجة واحدة', 'نتيجتان', 'نتيجتين', 'نتائج', 'نتيجة'),
  client: noun('زبون', 'زبون واحد', 'زبونان', 'زبونين', 'زبناء', 'زبونًا'),
  visit: noun('زيارة', 'زيارة واحدة', 'زيارتان', 'زيارتين', 'زيارات', 'زيارة'),
  message: noun('رسالة', 'رسالة واحدة', 'رسالتان', 'رسالتين', 'رسائل', 'رسالة'),
  request: noun('طلب', 'طلب واحد', 'طلبان', 'طلبين', 'طلبات', 'طلبًا'),
  star: noun('نجمة', 'نجمة واحدة', 'نجمتان', 'نجمتين', 'نجوم', 'نجمة'),
  professional: noun('مهني', 'مهني واحد', 'مهنيان', 'مهنيين', 'مهنيين', 'مهنيًا'),
  minute: noun('دقيقة', 'دقيقة واحدة', 'دقيقتان', 'دقيقتين', 'دقائق', 'دقيقة'),
  hour: noun('ساعة', 'ساعة واحدة', 'ساعتان', 'ساعتين', 'ساعات', 'ساعة'),
  day: noun('يوم', 'يوم واحد', 'يومان', 'يومين', 'أيام', 'يومًا'),
  week: noun('أسبوع', 'أسبوع واحد', 'أسبوعان', 'أسبوعين', 'أسابيع', 'أسبوعًا'),
  month: noun('شهر', 'شهر واحد', 'شهران', 'شهرين', 'أشهر', 'شهرًا'),
  place: noun('مكان', 'مكان واحد', 'مكانان', 'مكانين', 'أماكن', 'مكانًا'),
  line: noun('سطر', 'سطر واحد', 'سطران', 'سطرين', 'أسطر', 'سطرًا'),
} as const;

export type ArabicNounName = keyof typeof AR_NOUNS;
