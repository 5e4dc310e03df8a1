import { useQuery } from '@tanstack/react-query';
import { router } from 'expo-router';

import { useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { clientCards } from '@/market/cards/clientCards';
import { AccountGroup, MenuRow } from '@/shell/ui';

import { accountQueries } from './accountQueries';
import { menuText } from './menuText';

/** The salons where the user works, and those whose cards the user holds. */
export function SalonRows() {
  const { locale } = useI18n();
  const { profile } = useAuth();
  const memberships = useQuery(accountQueries.salonMemberships(profile?.id)).data ?? [];
  const cards = useQuery(clientCards()).data ?? [];
  const text = menuText(locale);
  return (
    <AccountGroup title={text.salons}>
      <MenuRow
        icon="people-outline"
        title={memberships.length > 0 ? text.team : text.joinTeam}
        onPress={() => router.push('/salon')}
      />
      {cards.length > 0 && (
        <MenuRow
          icon="qr-code-outline"
          title={text.cards}
          onPress={() => router.push('/cartes-client')}
        />
      )}
    </AccountGroup>
  );
}
