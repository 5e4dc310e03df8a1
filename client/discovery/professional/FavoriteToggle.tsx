import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { use, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { favoriteQueries } from '@/client/discovery/favorites/favoriteQueries';
import { api } from '@/core/api/backend';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, useErrorMessage } from '@/shell/ui';
import { pressedState } from '@/shell/ui/browserControls';
import { PageView } from '@/shell/ui/PageView';
import { scrollToPart } from '@/shell/ui/scrollToPart';

import { PillLink } from './PillLink';

export interface FavoriteToggleProps {
  professionalId: string;
}

export function FavoriteToggle({ professionalId }: FavoriteToggleProps) {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  const queryClient = useQueryClient();
  const { data: favorites } = useQuery(favoriteQueries.professionals());
  const isFavorite = favorites?.some(({ id }) => id === professionalId) ?? false;

  const page = use(PageView);
  const frame = useRef<View>(null);

  const change = useMutation({
    meta: { about: 'favorites.title' },
    mutationFn: () =>
      isFavorite
        ? api.customer.removeFavorite(professionalId)
        : api.customer.addFavorite(professionalId),
    // Awaited, so that the toggle is busy until it can show the new state.
    onSuccess: () =>
      queryClient.invalidateQueries({ queryKey: favoriteQueries.professionals().queryKey }),
    // On a small phone the notice would stand behind the page's footer.
    onError: () => scrollToPart(page?.current ?? null, frame.current),
  });

  return (
    <View ref={frame} collapsable={false} style={styles.frame}>
      <PillLink
        role="button"
        aria-busy={change.isPending}
        {...pressedState(isFavorite)}
        icon={isFavorite ? 'heart' : 'heart-outline'}
        label={t(isFavorite ? 'pro.favorited' : 'pro.favorite')}
        disabled={change.isPending}
        onPress={() => change.mutate()}
      />
      {change.isError && <Notice tone="danger" text={errorMessage(change.error)} />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { gap: spacing.md } });
