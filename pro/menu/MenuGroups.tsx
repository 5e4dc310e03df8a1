import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePhoneVerifyRow } from '@/account/session';
import type { Professional } from '@/core/api/records';
import { receivesInSalon, travelsToClients } from '@/core/domain/professionalKind';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { usePublicSupportEmail, writeTo } from '@/pro/gates';
import { usePro } from '@/pro/kit';
import { myQrText } from '@/pro/texts';
import { PreferenceRows } from '@/shell/root/PreferenceRows';
import { AccountGroup, MenuRow } from '@/shell/ui';

import { menuText } from './menuText';
import { QR_LINKS_HREF } from './qrLinksHref';

export interface MenuGroupsProps {
  /** Unknown until the file is loaded. */
  kind: Professional['kind'];
  go: (href: string) => void;
}

export function MenuGroups({ kind, go }: MenuGroupsProps) {
  const { tx, locale } = usePro();
  const text = menuText(locale);
  const qrText = myQrText(locale);
  const { nav } = tx.settings;
  const isSalon = receivesInSalon(kind);
  const isSalonOnly = isSalon && !travelsToClients(kind);
  return (
    <>
      <AccountGroup title={text.clients}>
        <MenuRow
          icon="qr-code-outline"
          title={qrText.hubTitle}
          onPress={() => router.push(QR_LINKS_HREF)}
        />
        <MenuRow
          icon="people-outline"
          title={text.clientsRow}
          onPress={() => go('/pro/clientes')}
        />
        <MenuRow
          icon="heart-outline"
          title={qrText.loyaltyCard}
          onPress={() => go('/pro/fidelisation')}
        />
        <MenuRow
          icon="color-palette-outline"
          title={qrText.design}
          onPress={() => go('/pro/design-carte')}
        />
      </AccountGroup>
      <AccountGroup title={text.vitrineTitle}>
        <MenuRow
          icon="pricetag-outline"
          title={isSalonOnly ? nav.salonServices : nav.services}
          onPress={() => go('/pro/prestations')}
        />
        <MenuRow
          icon="images-outline"
          title={text.gallery}
          onPress={() => router.push('/pro-gallery')}
        />
        <MenuRow icon="star-outline" title={nav.reviews} onPress={() => go('/pro/avis')} />
      </AccountGroup>
      <AccountGroup title={text.activity}>
        <MenuRow
          icon="time-outline"
          title={isSalon ? nav.openingHours : nav.hours}
          onPress={() => go('/pro/disponibilites')}
        />
        <MenuRow icon="people-outline" title={nav.team} onPress={() => go('/pro/equipe')} />
        <MenuRow icon="bulb-outline" title={nav.assistant} onPress={() => go('/pro/assistant')} />
        <MoneyRows go={go} />
      </AccountGroup>
      <AccountGroup title={text.settings}>
        <PreferenceRows space="pro" />
        <SettingsRows />
      </AccountGroup>
    </>
  );
}

function MoneyRows({ go }: Pick<MenuGroupsProps, 'go'>) {
  const { tx, locale } = usePro();
  const [isOpen, setIsOpen] = useState(false);
  const { nav } = tx.settings;
  return (
    <>
      <MenuRow
        icon="wallet-outline"
        title={menuText(locale).moneyRow}
        expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View style={styles.indented}>
          <MenuRow icon="cash-outline" title={nav.cash} onPress={() => go('/pro/caisse')} />
          <MenuRow
            icon="trending-up-outline"
            title={nav.earnings}
            onPress={() => go('/pro/revenus')}
          />
          <MenuRow
            icon="stats-chart-outline"
            title={nav.stats}
            onPress={() => go('/pro/statistiques')}
            last
          />
        </View>
      )}
    </>
  );
}

function SettingsRows() {
  const { t } = useI18n();
  const { tx } = usePro();
  const verifiesPhone = usePhoneVerifyRow();
  const supportEmail = usePublicSupportEmail();
  return (
    <>
      <MenuRow
        icon="notifications-outline"
        title={tx.settings.appSettings}
        onPress={() => router.push('/settings?pro=1')}
      />
      {verifiesPhone && (
        <MenuRow
          icon="shield-checkmark-outline"
          title={t('phoneVerify.rowVerify')}
          onPress={() => router.push('/verifier-telephone')}
        />
      )}
      {supportEmail && (
        <MenuRow
          icon="help-circle-outline"
          title={tx.settings.help}
          onPress={() => writeTo(supportEmail)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ indented: { paddingStart: spacing.lg } });
