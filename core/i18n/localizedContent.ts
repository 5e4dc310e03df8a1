import {
  deadlineLabel,
  deadlineTimeLabel,
  responseDeadline,
  responseIsSoon,
} from '@/core/domain/bookingDeadlines';
import type { Instant, Locale, ServiceTextField, Translations } from '@/core/domain/types';

import { arCounted, type ArabicCountedForms } from './arabic';
import { formatDeadline } from './formatting';
import { translate, type Translator } from './translate';

type Localizable<Field extends string> = { translations?: Translations<Field> | null };

/** A copy in the language; a text without translation stays French. */
function localize<Field extends string, Item extends Localizable<Field>>(
  record: Item,
  locale: Locale,
  fields: readonly Field[],
): Item {
  const translation = locale === 'fr' ? undefined : record.translations?.[locale];
  if (!translation) return record;

  const copy = { ...record };
  for (const field of fields) {
    const text: unknown = translation[field];
    if (typeof text === 'string' && text.trim()) Object.assign(copy, { [field]: text });
  }
  return copy;
}

const SERVICE_FIELDS: readonly ServiceTextField[] = [
  'name',
  'short_description',
  'description',
  'conditions',
  'includes',
  'excludes',
  'supplies',
];

export const localizeService = <Item extends Localizable<ServiceTextField>>(
  service: Item,
  locale: Locale,
): Item => localize(service, locale, SERVICE_FIELDS);

export const localizeCategory = <Item extends Localizable<'name' | 'description'>>(
  category: Item,
  locale: Locale,
): Item => localize(category, locale, ['name', 'description']);

export const localizeZone = <Item extends Localizable<'name'>>(zone: Item, locale: Locale): Item =>
  localize(zone, locale, ['name']);

interface UnitNames {
  /** Singular, plural. */
  fr: readonly [string, string];
  en: readonly [string, string];
  es: readonly [string, string];
  ar: ArabicCountedForms;
}

/** By the French name that services carry. */
const UNITS = new Map<string, UnitNames>([
  [
    'heure',
    {
      fr: ['heure', 'heures'],
      en: ['hour', 'hours'],
      es: ['hora', 'horas'],
      ar: ['ساعة', 'ساعتان', 'ساعات', 'ساعة'],
    },
  ],
  [
    'luminaire',
    {
      fr: ['luminaire', 'luminaires'],
      en: ['light fitting', 'light fittings'],
      es: ['lámpara', 'lámparas'],
      ar: ['مصباح', 'مصباحان', 'مصابيح', 'مصباحًا'],
    },
  ],
  [
    'point',
    {
      fr: ['point', 'points'],
      en: ['point', 'points'],
      es: ['punto', 'puntos'],
      ar: ['نقطة', 'نقطتان', 'نقاط', 'نقطة'],
    },
  ],
  [
    'meuble',
    {
      fr: ['meuble', 'meubles'],
      en: ['piece of furniture', 'pieces of furniture'],
      es: ['mueble', 'muebles'],
      ar: ['قطعة أثاث', 'قطعتا أثاث', 'قطع أثاث', 'قطعة أثاث'],
    },
  ],
  [
    'élément',
    {
      fr: ['élément', 'éléments'],
      en: ['item', 'items'],
      es: ['elemento', 'elementos'],
      ar: ['عنصر', 'عنصران', 'عناصر', 'عنصرًا'],
    },
  ],
  [
    'appareil',
    {
      fr: ['appareil', 'appareils'],
      en: ['appliance', 'appliances'],
      es: ['aparato', 'aparatos'],
      ar: ['جهاز', 'جهازان', 'أجهزة', 'جهازًا'],
    },
  ],
]);

const unitOf = (label: string) => UNITS.get(label.trim().toLowerCase());

/** "hour" for "heure"; a unit that we do not know stays as it is. */
export const unitName = (unitLabel: string, locale: Locale): string =>
  unitOf(unitLabel)?.[locale][0] ?? unitLabel;

/** "3 hours" for 3 and "heure". */
export function quantityText(unitLabel: string, quantity: number, locale: Locale): string {
  const unit = unitOf(unitLabel);
  if (!unit) {
    const takesPlural = locale === 'fr' && quantity > 1 && !unitLabel.endsWith('s');
    return `${quantity} ${unitLabel}${takesPlural ? 's' : ''}`;
  }
  if (locale === 'ar') return arCounted(quantity, unit.ar);
  return `${quantity} ${unit[locale][quantity > 1 ? 1 : 0]}`;
}

/** What an address is called when nobody renamed it, in the language of that day. */
const HOME_LABELS = ['Domicile', 'Home', 'Casa', 'المنزل'];

export const addressLabel = (label: string, t: Translator): string =>
  HOME_LABELS.includes(label.trim()) ? t('v4.homeLabel') : label;

/** Under a request that waits: by when the professional answers. */
export function responseByText(
  t: Translator,
  locale: Locale,
  expiry: Instant,
  start: Instant,
  now: Instant = Date.now(),
): string {
  if (responseIsSoon(expiry, now)) {
    return t('booking.responseSoon', { time: deadlineTimeLabel(expiry, locale) });
  }
  const { at, hoursBefore } = responseDeadline(expiry, start);
  const isNearStart = hoursBefore >= 1 && hoursBefore < 24;
  return t(isNearStart ? 'booking.responseBy' : 'booking.responseByFar', {
    date: formatDeadline(at, locale),
    delay: quantityText('heure', hoursBefore, locale),
  });
}

/** The same where the start does not matter, for callers without a translator. */
export const responseWindowText = (
  locale: Locale,
  expiry: Instant,
  now: Instant = Date.now(),
): string =>
  responseIsSoon(expiry, now)
    ? translate(locale, 'booking.responseSoon', { time: deadlineTimeLabel(expiry, locale) })
    : translate(locale, 'booking.responseWindow', { date: deadlineLabel(expiry, locale) });
