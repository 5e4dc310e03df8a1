import { useQuery } from '@tanstack/react-query';
import { useRef, type RefObject } from 'react';
import { View, type ScrollView } from 'react-native';

import { useAuth } from '@/account/session';
import type { ProDossier, ProfessionalStatus } from '@/core/api/records';
import { isPhoneLoginEmail } from '@/core/domain/phoneLogin';
import { spacing } from '@/core/domain/theme';
import type { Tone } from '@/core/domain/types';
import {
  FlashScreen,
  PageHeader,
  Panel,
  useDossier,
  useFlash,
  usePro,
  type Flash,
  type ProScreenProps,
} from '@/pro/kit';
import { DeleteAccount, LoginPhoneChange, PasswordChange } from '@/pro/menu';
import { Badge, Loading, Notice, Query, T, useAnswered } from '@/shell/ui';
import { scrollToPart } from '@/shell/ui/scrollToPart';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { GalleryPanel } from '../gallery/GalleryPanel';
import { myGallery } from '../gallery/galleryQueries';
import { CandidateWizard } from '../wizard/CandidateWizard';
import { AvatarPanel } from './AvatarPanel';
import { Documents } from './Documents';
import { MissingParts } from './MissingParts';
import { PrivateInfo } from './PrivateInfo';
import { PublicProfile } from './PublicProfile';

type GoProps = Partial<Pick<ProScreenProps, 'go'>>;

const tones: Record<ProfessionalStatus, Tone> = {
  draft: 'neutral',
  pending: 'warning',
  approved: 'success',
  rejected: 'danger',
  suspended: 'danger',
};

/** The professional's own file; until it has been sent, the application. */
export function ProfileScreen({ go }: GoProps) {
  const { tx } = usePro();
  const dossier = useDossier();
  const pull = usePullToRefresh(dossier.refetch);
  const flash = useFlash();
  const page = useRef<ScrollView>(null);
  const documents = useRef<View>(null);
  const status = dossier.data?.professional.status;
  const isCandidate = status === 'draft' || status === 'rejected';
  const isOpen = useAnswered(dossier, useQuery({ ...myGallery(), enabled: !isCandidate }));
  if (isCandidate) return <CandidateWizard />;

  return (
    <FlashScreen {...pull} flash={flash} scrollRef={page}>
      {isOpen ? (
        <Query query={dossier}>
          {(file) =>
            file ? (
              <>
                <Head dossier={file} />
                <View style={{ gap: spacing.sm, marginBottom: spacing.lg }}>
                  {status === 'pending' && <Notice tone="success" text={tx.profile.sent} />}
                  <MissingParts
                    dossier={file}
                    go={go}
                    toDocuments={() => scrollToPart(page.current, documents.current)}
                  />
                </View>
                <File dossier={file} flash={flash} documents={documents} />
                <Account flash={flash} />
              </>
            ) : (
              <Notice tone="danger" text={tx.services.notFound} />
            )
          }
        </Query>
      ) : (
        <Loading />
      )}
    </FlashScreen>
  );
}

function Head({ dossier }: { dossier: ProDossier }) {
  const text = usePro().tx.profile;
  const { status } = dossier.professional;
  return (
    <PageHeader
      title={text.title}
      subtitle={text.sub}
      right={<Badge tone={tones[status] ?? 'neutral'} label={text.status[status] ?? status} />}
    />
  );
}

interface FileProps {
  dossier: ProDossier;
  flash: Flash;
  documents: RefObject<View | null>;
}

function File({ documents, ...file }: FileProps) {
  const text = usePro().tx.profile;
  const isApproved = file.dossier.professional.status === 'approved';
  const parts = (
    <>
      <AvatarPanel {...file} bare={isApproved} />
      <GalleryPanel bare={isApproved} />
      <PublicProfile {...file} row={isApproved} />
      <PrivateInfo {...file} row={isApproved} />
      <View ref={documents} collapsable={false}>
        <Documents {...file} row={isApproved} />
      </View>
    </>
  );
  if (!isApproved) return parts;
  return (
    <Panel>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm }}>
        <T variant="heading" role="heading">
          {text.validatedTitle}
        </T>
        <Badge tone="success" label={`✓ ${text.validatedBadge}`} />
      </View>
      <View style={{ gap: spacing.lg }}>{parts}</View>
    </Panel>
  );
}

function Account({ flash }: { flash: Flash }) {
  const { profile } = useAuth();
  return (
    <>
      {(!profile?.email || isPhoneLoginEmail(profile.email)) && <LoginPhoneChange flash={flash} />}
      <PasswordChange flash={flash} />
      <DeleteAccount />
    </>
  );
}
