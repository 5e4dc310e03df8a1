import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { api } from '@/core/api/backend';
import type { BlockTarget } from '@/core/api/records';
import type { ProfileReportCategory } from '@/core/domain/profileReports';

const SHORTEST_DETAILS = 10;

export interface ProfileReport {
  reason: ProfileReportCategory | null;
  details: string;
  setReason: (reason: ProfileReportCategory) => void;
  setDetails: (details: string) => void;
  canSend: boolean;
  isSending: boolean;
  error: Error | null;
  send: () => void;
  /** Forgets how the last one went, not what was typed. */
  reset: () => void;
}

export function useProfileReport(target: BlockTarget, onSent: () => void): ProfileReport {
  const [reason, setReason] = useState<ProfileReportCategory | null>(null);
  const [details, setDetails] = useState('');
  const { mutate, isPending, error, reset } = useMutation({
    meta: { about: 'profileMenu.report' },
    mutationFn: (category: ProfileReportCategory) =>
      api.messages.reportProfile(target, category, details),
    onSuccess: () => {
      setReason(null);
      setDetails('');
      onSent();
    },
  });
  return {
    reason,
    details,
    setReason,
    setDetails,
    canSend: reason !== null && details.trim().length >= SHORTEST_DETAILS,
    isSending: isPending,
    error,
    send: () => reason && mutate(reason),
    reset,
  };
}
