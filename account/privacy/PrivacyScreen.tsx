import { Stack } from 'expo-router';
import { Linking } from 'react-native';

import { brand } from '@/core/domain/brand';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Notice, Screen, Section, T } from '@/shell/ui';

import { legalUrl } from './legalUrl';

const sections = [
  ['privacy.p1Title', 'privacy.p1'],
  ['privacy.p2Title', 'privacy.p2'],
  ['privacy.p3Title', 'privacy.p3'],
] as const;

export function PrivacyScreen() {
  const { t, locale } = useI18n();
  const read = (address: string) => () =>
    void Linking.openURL(legalUrl(address, locale)).catch(() => {});
  return (
    <Screen>
      <Stack.Screen options={{ title: t('privacy.title') }} />
      <Notice icon="document-text-outline" text={t('privacy.intro')} />
      {sections.map(([title, body]) => (
        <Section key={title} title={t(title)}>
          <T color="textMuted">{t(body)}</T>
        </Section>
      ))}
      <Section title={t('privacy.documents')}>
        <Button
          variant="secondary"
          icon="document-text-outline"
          title={t('privacy.readPolicy')}
          onPress={read(brand.privacyUrl)}
        />
        <Button
          variant="secondary"
          icon="reader-outline"
          title={t('privacy.readTerms')}
          onPress={read(brand.termsUrl)}
        />
        {(locale === 'en' || locale === 'es') && (
          <T variant="caption" color="textMuted">
            {t('privacy.referenceNote')}
          </T>
        )}
      </Section>
    </Screen>
  );
}
