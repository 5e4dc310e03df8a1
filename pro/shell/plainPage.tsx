import type { ComponentType } from 'react';

import { useI18n } from '@/core/i18n/I18nProvider';
import type { ProScreenProps } from '@/pro/kit';
import { accountText, proText, type ProTexts } from '@/pro/texts';
import { ScreenInProgress, type ScreenTitle } from '@/shell/root/ScreenInProgress';
import { Button } from '@/shell/ui';

/** Stands in for a screen that is still being built, and leads back to the client's space. */
export const plainPage = (title: ScreenTitle): ComponentType<ProScreenProps> =>
  function PlainPage({ switchToClient }) {
    const { locale } = useI18n();
    return (
      <ScreenInProgress title={title}>
        <Button
          variant="secondary"
          icon="swap-horizontal-outline"
          title={accountText(locale).toClient}
          onPress={switchToClient}
        />
      </ScreenInProgress>
    );
  };

/** Named as its entry in the menu. */
export const plainMenuPage = (entry: keyof ProTexts['settings']['nav']) =>
  plainPage((locale) => proText(locale).settings.nav[entry]);
