import { useQuery } from '@tanstack/react-query';
import type { Dispatch, ReactNode, SetStateAction } from 'react';

import { accountQueries } from '@/account';
import type { SalonMembership } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { arrivals } from '@/market/arrivals/arrivalsQuery';
import { Button, Card, Gap, Loading, Notice, Query, T, useAnswered } from '@/shell/ui';

import { JoinSalon } from './JoinSalon';
import { MemberDay, type MemberDayProps } from './MemberDay';
import { REFRESH_MS, salonSpaceQueries } from './salonSpaceQueries';
import { salonSpaceText } from './salonSpaceText';
import type { Invitation } from './useInvitation';

export interface MemberSpaceProps extends Pick<MemberDayProps, 'page'> {
  profileId: string;
  invitation: Invitation;
  /** The one whose schedule is open, as it was when it was opened. */
  salon: SalonMembership | null;
  onChoose: Dispatch<SetStateAction<SalonMembership | null>>;
  /** Ends the page, once nothing above can push it away any more. */
  children: ReactNode;
}

/** The salons of a signed-in person, and the day in one of them. */
export function MemberSpace({
  profileId,
  invitation,
  salon,
  page,
  onChoose,
  children,
}: MemberSpaceProps) {
  const { locale } = useI18n();
  const text = salonSpaceText(locale);
  const memberships = useQuery({
    ...accountQueries.salonMemberships(profileId),
    refetchInterval: REFRESH_MS,
  });
  // Those who wait in the salon stand above.
  const isOpen = useAnswered(memberships, useQuery(arrivals()));
  const isMember = memberships.data?.some(
    ({ member_id, status }) => status === 'active' && member_id === salon?.member_id,
  );
  const day = useQuery({
    ...salonSpaceQueries.workspace(profileId, salon?.salon_id ?? ''),
    enabled: isMember === true,
  });
  if (!isOpen) return <Loading />;
  return (
    <>
      <Query query={memberships}>
        {(joined) =>
          joined.map((membership) => (
            <MembershipCard
              key={`${membership.salon_id} ${membership.member_id}`}
              membership={membership}
              onOpen={() => onChoose(membership)}
            />
          ))
        }
      </Query>
      <JoinSalon invitation={invitation} />
      {salon?.member_id &&
        (isMember ? (
          <MemberDay
            key={salon.member_id}
            profileId={profileId}
            salonId={salon.salon_id}
            memberId={salon.member_id}
            page={page}
            // By then the day of another salon may be open.
            onLeft={() => onChoose((open) => (open === salon ? null : open))}
          />
        ) : (
          <Notice tone="warning" announce text={text.left} />
        ))}
      {!day.isLoading && children}
    </>
  );
}

interface MembershipCardProps {
  membership: SalonMembership;
  onOpen: () => void;
}

function MembershipCard({ membership, onOpen }: MembershipCardProps) {
  const { locale } = useI18n();
  const text = salonSpaceText(locale);
  return (
    <>
      <Card>
        <T variant="heading" role="heading">
          {membership.salon_name}
        </T>
        <T color="textMuted">{membership.status === 'pending' ? text.pending : membership.name}</T>
        {membership.status === 'active' && (
          <Button variant="secondary" icon="calendar-outline" title={text.open} onPress={onOpen} />
        )}
      </Card>
      <Gap />
    </>
  );
}
