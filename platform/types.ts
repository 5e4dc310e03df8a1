/** What the pairs `x.ts` (phones) and `x.web.ts` (browsers) of this folder have in common. */

export interface KeyValueStorage {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
}

export interface DialogButton<Answer> {
  label: string;
  answer: Answer;
  /** `cancel` is also the answer of a dialog that is dismissed. */
  kind?: 'cancel' | 'destructive';
}

export interface DialogRequest<Answer> {
  title: string;
  message?: string;
  /** One to three. */
  buttons: readonly DialogButton<Answer>[];
}

/** Settles once, with the pressed button's answer, or the cancelling one when dismissed. */
export type ShowDialog = <Answer>(request: DialogRequest<Answer>) => Promise<Answer>;

export interface LayoutDirection {
  /** The direction the layout has now: the one place to ask. */
  isRightToLeft: () => boolean;
  /** Whether the layout now swaps "left" and "right" in styles, as phones do for Arabic. */
  mirrorsSides: () => boolean;
  /** Answers whether the app must restart before the new direction shows. */
  setRightToLeft: (rightToLeft: boolean) => { needsReload: boolean };
  /** For drawing again after a change without a restart. */
  subscribe: (listener: () => void) => () => void;
}

export type AppActivity = 'active' | 'inactive' | 'background';

export interface AppStateAdapter {
  current: () => AppActivity;
  subscribe: (listener: (activity: AppActivity) => void) => () => void;
}

/** A language code, such as "ar". */
export type SetPageLanguage = (language: string) => void;
export type ReloadApp = () => Promise<void>;
/** A pause-and-buzz pattern in milliseconds, beginning with a pause. */
export type Vibrate = (pattern?: number | readonly number[], repeat?: boolean) => void;
export type StopVibration = () => void;
/** Answers false where there is no such page. */
export type OpenSettingsPage = () => Promise<boolean>;
export type OnHardwareBack = (handler: () => boolean) => () => void;
