import { useAgendaLang } from '../useAgendaLang';
import { AlertRow } from './AlertRow';

export interface UrgentBannerProps {
  count: number;
  go: (href: string) => void;
}

export function UrgentBanner({ count, go }: UrgentBannerProps) {
  const { tx } = useAgendaLang();
  if (count === 0) return null;
  return <AlertRow icon="flash" title={tx.urgent(count)} onPress={() => go('/pro/demandes')} />;
}
