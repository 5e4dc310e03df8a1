import { View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { MenuRow } from '@/shell/ui';

import { BottomSheet } from '../BottomSheet';
import type { MediaSource } from './pickMedia';

export type OpenSheet = 'more' | 'camera' | null;

/** A phone opens no camera while the sheet is still on its way out. */
const SHEET_GONE_MS = 350;

export interface ToolSheetProps {
  open: OpenSheet;
  onClose: () => void;
  sendMedia: (source: MediaSource) => void;
  sendLocation: () => void;
}

export function ToolSheet({ open, onClose, sendMedia, sendLocation }: ToolSheetProps) {
  const { t } = useI18n();
  const after = (action: () => void) => () => {
    onClose();
    setTimeout(action, SHEET_GONE_MS);
  };
  return (
    <BottomSheet visible={open !== null} page={open ?? ''} onClose={onClose}>
      {open === 'more' && (
        <MenuRow
          last
          icon="location-outline"
          title={t('chat.shareLocation')}
          onPress={after(sendLocation)}
        />
      )}
      {open === 'camera' && (
        <View>
          <MenuRow
            icon="camera-outline"
            title={t('chat.takePhoto')}
            onPress={after(() => sendMedia('cameraPhoto'))}
          />
          <MenuRow
            last
            icon="videocam-outline"
            title={t('chat.takeVideo')}
            onPress={after(() => sendMedia('cameraVideo'))}
          />
        </View>
      )}
    </BottomSheet>
  );
}
