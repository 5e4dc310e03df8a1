import { queryOptions, useQuery, type UseQueryResult } from '@tanstack/react-query';

import { isSupabaseConfigured } from '@/core/api/backend';
import { hostedService } from '@/core/api/hostedService';
import {
  canVerifyPhone,
  phoneVerifyStatus,
  type PhoneVerifyStatus,
} from '@/core/domain/phoneVerification';
import { useAuth } from './AuthContext';

export const PHONE_VERIFY_KEY = ['phone-verify-status'] as const;

const phoneVerifyQuery = (profileId: string | undefined) =>
  queryOptions({
    queryKey: [...PHONE_VERIFY_KEY, profileId],
    queryFn: async () => phoneVerifyStatus(hostedService()),
    retry: false,
    staleTime: 60_000,
  });

export function usePhoneVerifyStatus(): UseQueryResult<PhoneVerifyStatus> {
  const { profile, isDemo } = useAuth();
  return useQuery({
    ...phoneVerifyQuery(profile?.id),
    enabled: isSupabaseConfigured && !isDemo && profile !== null && profile.role !== 'admin',
  });
}

/** Whether the menus invite the user to verify the phone number. */
export function usePhoneVerifyRow(): boolean {
  const { isDemo } = useAuth();
  const { data } = usePhoneVerifyStatus();
  return isSupabaseConfigured && showPhoneVerifyRow(data, isDemo);
}

export const showPhoneVerifyRow = (
  status: PhoneVerifyStatus | null | undefined,
  isDemo: boolean,
): boolean => !isDemo && canVerifyPhone(status);
