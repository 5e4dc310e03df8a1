import { api } from '@/core/api/backend';
import { receivesInSalon } from '@/core/domain/professionalKind';
import type { Zone } from '@/core/domain/types';
import { Panel } from '@/pro/kit';
import { useEdits } from '@/shell/forms/useEdits';
import { Button, T } from '@/shell/ui';

import { Invalid } from '../Invalid';
import { CityChoice } from '../place/CityChoice';
import { CoveredZones } from '../place/CoveredZones';
import { areaOf, travelArea } from '../place/pinAt';
import { RadiusChoice } from '../place/RadiusChoice';
import { useWorkCity } from '../place/useWorkCity';
import { WorkMap } from '../place/WorkMap';
import { ZonesLoaded } from '../place/ZonesLoaded';
import { useFileSave } from '../useFileSave';
import { STEP_SAVE, type StepProps } from './StepProps';

/** From where and how far the candidate travels to clients. */
export const StepTravel = (props: StepProps) => (
  <ZonesLoaded>{(zones) => <Travel {...props} zones={zones} />}</ZonesLoaded>
);

function Travel({ dossier, t, m, flash, onDone, zones }: StepProps & { zones: readonly Zone[] }) {
  const { professional, zone_ids } = dossier;
  const { values, edit } = useEdits(areaOf(professional));
  const { pin, km } = values;
  const setPin = (moved: typeof pin) => edit({ pin: moved });
  const work = useWorkCity(pin, setPin, zones, null, zone_ids);

  const save = useFileSave({
    mutationKey: STEP_SAVE,
    flash,
    about: t.title,
    saved: t.saved,
    write: async () => {
      if (!pin) throw new Invalid(m.needPoint);
      await api.pro.updateProfile(travelArea(pin, km));
      // The backend decides which zones that covers.
      const stored = await api.pro.getDossier();
      if (!stored?.zone_ids.length) throw new Invalid(m.needZones);
    },
    onSaved: onDone,
  });

  return (
    <Panel title={receivesInSalon(professional.kind) ? t.zonesTitleBoth : m.s4}>
      <CityChoice value={work.city} onChange={work.choose} />
      <T variant="bodyStrong">{m.baseTitle}</T>
      <T variant="small" color="textMuted">
        {m.baseHint}
      </T>
      <WorkMap work={work} pin={pin} onPin={setPin} privacyText={m.privacy} />
      <RadiusChoice
        label={m.radius}
        km={m.km}
        value={km}
        onChange={(chosen) => edit({ km: chosen })}
      />
      <CoveredZones label={`${m.covered} : `} none={m.none} zones={work.zones} pin={pin} km={km} />
      <Button title={t.next} loading={save.isPending} onPress={() => save.mutate()} />
    </Panel>
  );
}
