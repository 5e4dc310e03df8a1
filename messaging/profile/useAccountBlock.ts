import {
  useMutation,
  useQuery,
  useQueryClient,
  type UseMutationResult,
} from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { BlockStatus, BlockTarget } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';

import { accountBlockQueries } from './accountBlockQueries';

export interface AccountBlock {
  /** "none" until it is known. */
  status: BlockStatus;
  /** True blocks, false unblocks. */
  toggle: UseMutationResult<BlockStatus, Error, boolean>;
}

export function useAccountBlock(target: BlockTarget, enabled = true): AccountBlock {
  const { t } = useI18n();
  const queryClient = useQueryClient();
  const read = accountBlockQueries.status(target);
  const { data: status = 'none' } = useQuery({ ...read, enabled });
  const toggle = useMutation({
    meta: {
      about: (block: boolean) => t(block ? 'profileMenu.block' : 'profileMenu.unblock'),
    },
    mutationFn: (block: boolean) =>
      block ? api.messages.blockAccount(target) : api.messages.unblockAccount(target),
    onSuccess: (answer) => {
      queryClient.setQueryData(read.queryKey, answer);
      // Lists, offers and chats all depend on who may reach whom.
      void queryClient.invalidateQueries();
    },
  });
  return { status, toggle };
}
