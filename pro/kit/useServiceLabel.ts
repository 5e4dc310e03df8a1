import { useQuery } from '@tanstack/react-query';

import type { Locale, Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { localizeService } from '@/core/i18n/localizedContent';

import { proQueries } from './proQueries';

type NamedService = Pick<Service, 'name' | 'translations'>;

/** For records that keep a service's French name and not its id. Only Arabic has it translated. */
export function serviceInLang(
  name: string,
  services: readonly NamedService[] | undefined,
  lang: Locale,
): string {
  if (lang !== 'ar') return name;
  const service = services?.find((row) => row.name === name.trim());
  return service ? localizeService(service, lang).name : name;
}

export function useServiceLabel(): (name: string) => string {
  const { locale } = useI18n();
  const { data: services } = useQuery({ ...proQueries.rawServices(), enabled: locale === 'ar' });
  return (name) => serviceInLang(name, services, locale);
}
