import { Stack } from 'expo-router';

import { booksAsClient, useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { ProNotifCard } from '@/pro/shell';
import { Card, Gap, Screen, Section } from '@/shell/ui';

import { DeleteAccount } from './DeleteAccount';
import { PushSwitch } from './PushSwitch';
import { RebookReminders } from './RebookReminders';
import { Reminders } from './Reminders';
import { settingsText } from './settingsText';

const DEFAULT_REMINDERS = [180];

export interface SettingsScreenProps {
  /** Opened from the professionals' space, which has the rest in its own menu. */
  forPro?: boolean;
}

export function SettingsScreen({ forPro = false }: SettingsScreenProps) {
  const { t, locale } = useI18n();
  const { profile } = useAuth();
  const text = settingsText[locale];
  const remindsOf = profile && booksAsClient(profile) && !forPro ? profile : null;

  return (
    <Screen>
      <Stack.Screen options={{ title: forPro ? text.proTitle : text.title }} />
      <Section
        title={t('settings.notifications')}
        hint={forPro ? text.proHint : t('settings.notificationsHint')}
      >
        <Card>
          <PushSwitch />
        </Card>
      </Section>
      {forPro && (
        <>
          <Gap size="xl" />
          <ProNotifCard />
        </>
      )}
      {remindsOf && (
        <Section title={t('settings.reminders')} hint={t('settings.remindersHint')}>
          <Reminders key={remindsOf.id} offsets={remindsOf.reminder_offsets ?? DEFAULT_REMINDERS} />
        </Section>
      )}
      {typeof remindsOf?.rebook_reminders === 'boolean' && (
        <Section title={t('settings.rebookTitle')} hint={t('settings.rebookHint')}>
          <RebookReminders enabled={remindsOf.rebook_reminders} />
        </Section>
      )}
      {profile && profile.role !== 'admin' && !forPro && <DeleteAccount profileId={profile.id} />}
    </Screen>
  );
}
