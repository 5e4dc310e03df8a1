import { DAY_MS } from '@/core/domain/instants';
import { plainStorage } from '@/platform/plainStorage';

const ACCOUNT_PROMPT_KEY = 'app.accountPromptDismissedAt';

/** How long "later" lasts. */
const MONTH_MS = 30 * DAY_MS;

export interface PromptState {
  /** The card belongs to the phone, not to an account. */
  anonymous: boolean;
  visits: number;
  rewardReady: boolean;
  dismissedAt: number | null;
  now: number;
}

export function shouldProposeAccount(state: PromptState): boolean {
  const { anonymous, visits, rewardReady, dismissedAt, now } = state;
  if (!anonymous || (visits < 2 && !rewardReady)) return false;
  return dismissedAt === null || now - dismissedAt >= MONTH_MS;
}

export async function readDismissedAt(): Promise<number | null> {
  const stored = await plainStorage.getItem(ACCOUNT_PROMPT_KEY).catch(() => null);
  const time = stored ? Number(stored) : NaN;
  return Number.isFinite(time) ? time : null;
}

export const rememberDismissed = (now: number = Date.now()): Promise<void> =>
  plainStorage.setItem(ACCOUNT_PROMPT_KEY, String(now)).catch(() => {});
