import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { favoriteQueries } from '@/client/discovery/favorites/favoriteQueries';
import { api } from '@/core/api/backend';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, useErrorMessage } from '@/shell/ui';
import { pressedState } from '@/shell/ui/browserControls';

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

  const change = useMutation({
    mutationFn: () =>
      isFavorite
        ? api.customer.removeFavorite(professionalId)
        : api.customer.addFavorite(professionalId),
    // Awaited, so that the toggle is busy until it can show the new state.
    onSuccess: () =>
      queryClient.invalidateQueries({ queryKey: favoriteQueries.professionals().queryKey }),
  });

  return (
    <>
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
    </>
  );
}
