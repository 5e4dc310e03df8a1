import type { Locale, Service } from '@/core/domain/types';
import { localizeService } from '@/core/i18n/localizedContent';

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
