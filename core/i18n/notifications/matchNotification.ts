import { findTemplate } from './findTemplate';

export interface NotificationMatch {
  id: string;
  /** The text found at each placeholder, by its name. */
  vars: Record<string, string>;
}

export function matchNotification(
  title: string | null | undefined,
  body: string | null | undefined,
): NotificationMatch | undefined {
  const found = findTemplate(title, body);
  return found && { id: found.template.id, vars: found.vars };
}
