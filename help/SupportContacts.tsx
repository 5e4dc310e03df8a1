import { Linking } from 'react-native';

import { settings } from '@/core/domain/settings';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useSettings } from '@/market/settings/useSettings';
import { Card, Divider, ListItem, Section } from '@/shell/ui';

import { helpText } from './helpText';

const open = (address: string) => void Linking.openURL(address).catch(() => {});

const given = (value: unknown): string | undefined =>
  typeof value === 'string' ? value.trim() || undefined : undefined;

export interface SupportContactsProps {
  /** Of a booking: the mail is then about it. */
  reference: string | undefined;
}

export function SupportContacts({ reference }: SupportContactsProps) {
  const { t, locale } = useI18n();
  const { data } = useSettings();
  // Somebody without a network, or suspended, needs an address all the more.
  const email = given(data?.support_email) ?? settings.supportEmail;
  const hours = given(data?.support_hours);
  const subject = reference
    ? `?subject=${encodeURIComponent(t('help.whatsappMessage', { ref: reference }))}`
    : '';

  return (
    <Section title={t('help.contact')}>
      <Card>
        <ListItem
          icon="globe-outline"
          title={helpText[locale].site}
          subtitle={settings.supportSiteUrl.replace(/^https?:\/\/|[/:].*$/g, '')}
          onPress={() => open(`${settings.supportSiteUrl}/?lang=${locale}`)}
        />
        <Divider />
        <ListItem
          icon="mail-outline"
          title={t('help.email')}
          subtitle={email}
          onPress={() => open(`mailto:${email}${subject}`)}
        />
        {hours && (
          <>
            <Divider />
            <ListItem icon="time-outline" title={t('help.hours')} subtitle={hours} />
          </>
        )}
      </Card>
    </Section>
  );
}
