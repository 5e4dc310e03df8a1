import type { Palette } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { Spoken } from '@/shell/ui';

import { hoursText, type HoursTexts } from './hoursText';
import type { SaveStatus } from './useHoursEditor';

export interface SaveStatusLineProps {
  status: SaveStatus;
  isUnsaved: boolean;
}

export function SaveStatusLine({ status, isUnsaved }: SaveStatusLineProps) {
  const [text, color] = statusLine(hoursText(useLang().lang), status, isUnsaved);
  return <Spoken variant="small" color={color} center text={text} />;
}

function statusLine(
  t: HoursTexts,
  status: SaveStatus,
  isUnsaved: boolean,
): [text: string, color: keyof Palette] {
  if (!isUnsaved) return [status === 'saved' ? t.savedAll : '', 'success'];
  if (status === 'saving') return [t.saving, 'textMuted'];
  return status === 'failed' ? [t.failed, 'danger'] : [t.unsaved, 'textMuted'];
}
