import { useQuery } from '@tanstack/react-query';

import { useI18n } from '@/core/i18n/I18nProvider';

import { proQueries } from './proQueries';
import { serviceInLang } from './serviceInLang';

export function useServiceLabel(): (name: string) => string {
  const { locale } = useI18n();
  const { data: services } = useQuery({ ...proQueries.rawServices(), enabled: locale === 'ar' });
  return (name) => serviceInLang(name, services, locale);
}
