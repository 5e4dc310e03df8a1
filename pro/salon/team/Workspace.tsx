import type { SalonWorkspace } from '@/core/api/records';
import { receivesInSalon } from '@/core/domain/professionalKind';
import {
  proServiceOptions,
  useCatalogCategories,
  useCatalogServices,
  useDossier,
  usePro,
  type Flash,
} from '@/pro/kit';
import { ListItem } from '@/shell/ui';

import { Invitation } from './Invitation';
import { JoinRequests } from './JoinRequests';
import { MemberSettings } from './MemberSettings';
import { WorkHere } from './WorkHere';
import { workspaceText } from './workspaceText';

export interface WorkspaceProps {
  workspace: SalonWorkspace;
  flash: Flash;
  onInvite?: () => void;
}

/** The salon's people: who is invited, who asks to join, and what each of them does. */
export function Workspace({ workspace, flash, onInvite }: WorkspaceProps) {
  const { locale } = usePro();
  const dossier = useDossier().data;
  const catalogue = useCatalogServices().data ?? [];
  const isSalon = receivesInSalon(dossier?.professional.kind);
  const offered = new Set(dossier?.services.map((offer) => offer.service_id));
  const categories = useCatalogCategories().data ?? [];
  const options = proServiceOptions(dossier?.services ?? [], catalogue, categories);
  const named = catalogue
    .filter(({ name }) => name)
    .map(({ id, name }) => ({ id, name: options.find((one) => one.id === id)?.label ?? name }));

  return (
    <>
      {onInvite ? (
        <ListItem icon="qr-code-outline" title={workspaceText(locale).invite} onPress={onInvite} />
      ) : (
        isSalon && <Invitation />
      )}
      <JoinRequests workspace={workspace} flash={flash} />
      {workspace.members.map((member) => (
        <MemberSettings
          key={member.id}
          member={member}
          // Also one that is no longer offered: left unseen, it would still narrow the choice.
          services={named.filter(({ id }) => offered.has(id) || member.service_ids.includes(id))}
          slug={dossier?.professional.public_slug ?? null}
          flash={flash}
        />
      ))}
      <WorkHere members={workspace.members} isSalon={isSalon} flash={flash} />
    </>
  );
}
