import { Stack } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import { useAuth } from '@/account/session';
import type { SalonMembership } from '@/core/api/records';
import { settings } from '@/core/domain/settings';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { ArrivalsCard } from '@/market/arrivals/ArrivalsCard';
import { usePublicSupportEmail, writeTo } from '@/market/settings/supportMail';
import { Button, Gap, Hero, Screen } from '@/shell/ui';

import { GuestInvitation } from './GuestInvitation';
import { MemberSpace } from './MemberSpace';
import { salonSpaceText } from './salonSpaceText';
import { useInvitation } from './useInvitation';

export interface SalonScreenProps {
  /** Of an invitation. */
  code?: string;
}

/** Where somebody joins a salon's team, and works in it. */
export function SalonScreen(props: SalonScreenProps) {
  const { profile } = useAuth();
  // Nobody finds the salon open that the last person on this phone had chosen.
  return <SalonPage key={profile?.id} {...props} />;
}

function SalonPage({ code }: SalonScreenProps) {
  const { locale } = useI18n();
  const { profile } = useAuth();
  const text = salonSpaceText(locale);
  const supportEmail = usePublicSupportEmail() ?? settings.supportEmail;
  const invitation = useInvitation(code);
  const page = useRef<ScrollView>(null);
  const [salon, choose] = useState<SalonMembership | null>(null);
  const help = (
    <>
      <Gap size="lg" />
      <Button
        variant="ghost"
        icon="mail-outline"
        title={text.help}
        onPress={() => writeTo(supportEmail)}
      />
    </>
  );

  return (
    <Screen scrollRef={page}>
      <Stack.Screen options={{ title: text.title }} />
      <Hero
        eyebrow={text.eyebrow}
        title={(profile && salon?.salon_name) || text.title}
        body={text.body}
      />
      {profile ? (
        <>
          <ArrivalsCard isPro={profile.role === 'professional'} style={styles.arrivals} />
          <MemberSpace
            profileId={profile.id}
            invitation={invitation}
            salon={salon}
            page={page}
            onChoose={choose}
          >
            {help}
          </MemberSpace>
        </>
      ) : (
        <>
          <GuestInvitation code={invitation.code} />
          {help}
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ arrivals: { marginBottom: spacing.lg } });
