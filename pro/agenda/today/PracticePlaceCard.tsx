import type { ProDossier } from '@/core/api/records';
import { needsPracticePlace } from '@/core/domain/places';
import { useCatalogServices } from '@/pro/kit';
import { Button, Card, T } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';

export interface PracticePlaceCardProps {
  dossier: ProDossier;
  go: (href: string) => void;
}

export function PracticePlaceCard({ dossier, go }: PracticePlaceCardProps) {
  const { tx } = useAgendaLang();
  const { data: services = [] } = useCatalogServices();
  if (!needsPracticePlace(dossier.professional, dossier.services, services)) return null;
  return (
    <Card>
      <T variant="heading" role="heading">
        {tx.placeTitle}
      </T>
      <T variant="small" color="textMuted">
        {tx.placeBody}
      </T>
      <Button
        icon="location-outline"
        title={tx.placeBtn}
        onPress={() => go('/pro/prestations?lieu=1')}
      />
    </Card>
  );
}
