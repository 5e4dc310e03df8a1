import { useMutation } from '@tanstack/react-query';
import { ActivityIndicator, Image, Linking, Platform, StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import type { ClientCard } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, Press, T } from '@/shell/ui';

import {
  WALLET_BADGE_HEIGHT,
  walletBadge,
  walletBadgeClearSpace,
  walletButtonVisible,
  walletErrorCode,
} from './walletBadge';
import { walletButtonText } from './walletButtonText';

interface WalletButtonProps {
  card: ClientCard;
  /** Needed for a card that belongs to the phone. */
  getDevice?: () => Promise<string>;
}

/** Puts the card into an iPhone's wallet. */
export function WalletButton(props: WalletButtonProps) {
  return walletButtonVisible(Platform.OS, props.card) ? <AddToWallet {...props} /> : null;
}

function AddToWallet({ card, getDevice }: WalletButtonProps) {
  const { locale } = useI18n();
  const text = walletButtonText(locale);
  const badge = walletBadge(locale);
  const add = useMutation({
    meta: { quiet: true },
    mutationFn: async () => {
      const deviceId = card.anonymous && getDevice ? await getDevice() : null;
      const { url } = await api.salon.walletPass(card.id, deviceId);
      await Linking.openURL(url);
    },
  });
  return (
    <View style={styles.block}>
      <Press
        role="button"
        aria-label={text.add}
        aria-busy={add.isPending}
        aria-disabled={add.isPending}
        disabled={add.isPending}
        onPress={() => add.mutate()}
        style={styles.plate}
      >
        <Image
          source={badge.picture}
          resizeMode="contain"
          style={{ width: badge.width, height: WALLET_BADGE_HEIGHT }}
        />
        {add.isPending && <ActivityIndicator size="small" color="#000000" />}
      </Press>
      <T variant="small" color="textMuted">
        {text.hint}
      </T>
      {add.isError && (
        <Notice
          tone="danger"
          text={
            Object.entries(text.errors).find(
              ([code]) => code === walletErrorCode(add.error),
            )?.[1] ?? text.fallback
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.sm },
  plate: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.sm,
    padding: walletBadgeClearSpace(),
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
  },
});
