import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/account/session';
import type { WalletThemeState } from '@/core/api/records';
import { ApiError, toApiError } from '@/core/domain/errors';
import { spacing } from '@/core/domain/theme';
import { walletDesignText as walletThemeText } from '@/core/domain/walletDesignText';
import { FOUNDER_WALLET_THEMES, WALLET_THEMES, type WalletTheme } from '@/core/domain/walletThemes';
import { useLang } from '@/pro/kit';
import { Button, ErrorState, Loading, Notice, T } from '@/shell/ui';

import { ThemeGroup } from './ThemeGroup';
import { useWalletTheme } from './useWalletTheme';

/** Chooses how the salon's loyalty card looks in every client's wallet. */
export function WalletThemePicker() {
  const { isDemo } = useAuth();
  const { lang } = useLang();
  const text = walletThemeText(lang);
  const { themes, picked, save, pick } = useWalletTheme();
  const state = themes.data;

  if (themes.isPending) return <Loading label={text.loading} />;
  if (!state) {
    return isDemo ? (
      <Notice tone="neutral" icon="information-circle-outline" text={text.demoOnly} />
    ) : (
      <ErrorState error={new ApiError('UNKNOWN')} onRetry={() => void themes.refetch()} />
    );
  }

  const shown = picked ?? state.selected;
  return (
    <View style={styles.picker}>
      <View>
        <T variant="title" role="heading" aria-level={1}>
          {text.title}
        </T>
        <T variant="small" color="textMuted">
          {text.help}
        </T>
      </View>
      {state.founder_number ? (
        <>
          <View>
            <T variant="heading" role="heading">
              {`${text.founder} · ${text.founderNo(String(state.founder_number).padStart(3, '0'))}`}
            </T>
            <T variant="small" color="textMuted">
              {text.founderHelp}
            </T>
          </View>
          <ThemeGroup
            label={text.founder}
            themes={foundersOf(state)}
            locked={[]}
            shown={shown}
            pick={pick}
          />
          <T variant="heading" role="heading">
            {text.normal}
          </T>
        </>
      ) : null}
      <ThemeGroup
        label={state.founder_number ? text.normal : text.title}
        themes={WALLET_THEMES}
        locked={state.themes.filter(({ available }) => !available).map(({ id }) => id)}
        shown={shown}
        pick={pick}
      />
      {save.isSuccess && (
        <Notice announce tone="neutral" icon="checkmark-circle" text={text.saved} />
      )}
      {save.isError && (
        <Notice
          tone="danger"
          icon="alert-circle-outline"
          text={toApiError(save.error).code === 'WALLET_THEME_LOCKED' ? text.locked : text.error}
        />
      )}
      <Button
        icon="checkmark"
        title={text.save}
        loading={save.isPending}
        disabled={picked === null || picked === state.selected}
        onPress={() => save.mutate(shown)}
      />
    </View>
  );
}

const foundersOf = ({ themes }: WalletThemeState): readonly WalletTheme[] =>
  FOUNDER_WALLET_THEMES.filter(({ id }) =>
    themes.some((theme) => theme.id === id && theme.available),
  );

const styles = StyleSheet.create({ picker: { gap: spacing.lg } });
