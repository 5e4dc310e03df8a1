import { useErrorMessage } from '@/shell/ui';

/** A form's own refusal; its message is the text to show. */
export class Invalid extends Error {}

/** What to show of a failure, the form's own or the backend's. */
export function useFailureText(): (failure: unknown) => string {
  const errorMessage = useErrorMessage();
  return (failure) => (failure instanceof Invalid ? failure.message : errorMessage(failure));
}
