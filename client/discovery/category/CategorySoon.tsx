import { useQuery } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/account/session';
import { useCity } from '@/market/place/useCity';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Icon, Notice, T, useErrorMessage } from '@/shell/ui';

import { categoryAlert, useSetCategoryAlert } from './categoryAlert';

export interface CategorySoonProps {
  categoryId: string;
  zoneId: string | null;
  /** Asks for the permission to send what the client has just asked for. */
  registerForPush?: () => Promise<unknown>;
}

/** For a category that nobody offers yet: the client can ask to be told. */
export function CategorySoon({ categoryId, zoneId, registerForPush }: CategorySoonProps) {
  const { t, locale } = useI18n();
  const { profile } = useAuth();
  const { city } = useCity();
  const router = useRouter();
  const errorMessage = useErrorMessage();
  const profileId = profile?.id ?? null;
  const alert = useQuery(categoryAlert(categoryId, profileId));
  const { mutate, isPending, variables, error } = useSetCategoryAlert(categoryId, zoneId);

  const setAlert = (on: boolean) => {
    if (!profileId) return;
    const askForPush = (isOn: boolean) => {
      // Refused or not, the alert also comes as a notification in the app.
      if (isOn) registerForPush?.().catch(() => {});
    };
    mutate({ on, profileId }, { onSuccess: askForPush });
  };

  const hasWished = useRef(false);
  const keepWish = useEffectEvent(() => setAlert(true));
  useEffect(() => {
    if (!profileId || !hasWished.current) return;
    hasWished.current = false;
    keepWish();
  }, [profileId]);

  const notifyMe = () => {
    if (profileId) return setAlert(true);
    hasWished.current = true;
    router.push('/(auth)/sign-in');
  };

  return (
    <Card>
      <View style={styles.title}>
        <Icon name="sparkles-outline" size={24} color="accent" />
        <T variant="heading" role="heading" style={styles.titleText}>
          {t('category.soonTitle')}
        </T>
      </View>
      <T color="textMuted">{t('category.soonBody', { city: city.names[locale] })}</T>
      {profileId && alert.data === true ? (
        <>
          <Notice
            tone="success"
            icon="notifications-outline"
            announce={variables?.on ?? false}
            text={t('category.notifyOn')}
          />
          <Button
            variant="ghost"
            title={t('category.notifyOff')}
            loading={isPending}
            onPress={() => setAlert(false)}
          />
        </>
      ) : (
        <Button
          icon="notifications-outline"
          title={t('category.notifyMe')}
          loading={isPending || alert.isLoading}
          onPress={notifyMe}
        />
      )}
      {error && <Notice tone="danger" text={errorMessage(error)} />}
      <T variant="small" color="textMuted">
        {t('category.proHint')}
      </T>
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  titleText: { flex: 1 },
});
