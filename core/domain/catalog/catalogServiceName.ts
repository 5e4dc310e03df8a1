import { ReferenceCatalog } from './ReferenceCatalog';
import type { CatalogService } from './types';

const servicesByFrenchName: ReadonlyMap<string, CatalogService> = new Map(
  ReferenceCatalog.categories.flatMap(({ services }) =>
    services.map((service) => [service.name, service] as const),
  ),
);

/** Names a service that is only known by its stored French name, as on bookings and trips. */
export function catalogServiceName(name: string, locale: string): string {
  const translations = servicesByFrenchName.get(name)?.translations;
  if (!translations || !Object.hasOwn(translations, locale)) return name;
  return translations[locale as keyof typeof translations].name;
}
