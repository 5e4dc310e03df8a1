import { demoText } from '@/core/demo/seed/demoTexts';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { textStart } from '@/core/i18n/direction';
import { useI18n } from '@/core/i18n/I18nProvider';
import { T } from '@/shell/ui';

import { startsRightToLeft } from './startsRightToLeft';

/** Reads in the direction of its own script, whatever the app's language. */
export function Bio({ text }: { text: string }) {
  const { locale } = useI18n();
  const shown = maskContacts(demoText(text, locale));
  const rtl = startsRightToLeft(shown);
  return (
    <T
      color="textMuted"
      style={{ writingDirection: rtl ? 'rtl' : 'ltr', textAlign: textStart(rtl) }}
    >
      {shown}
    </T>
  );
}
