import { useRef } from 'react';
import { Platform, View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { MenuRow } from '@/shell/ui';

import { BottomSheet } from '../BottomSheet';
import type { MediaSource } from './pickMedia';

export type OpenSheet = 'more' | 'camera' | null;

export interface ToolSheetProps {
  open: OpenSheet;
  onClose: () => void;
  sendMedia: (source: MediaSource) => void;
  sendLocation: () => void;
}

export function ToolSheet({ open, onClose, sendMedia, sendLocation }: ToolSheetProps) {
  const { t } = useI18n();
  const next = useRef<() => void>(undefined);
  const runNext = () => {
    const action = next.current;
    next.current = undefined;
    action?.();
  };
  const after = (action: () => void) => () => {
    next.current = action;
    onClose();
    // An iPhone shows no camera while the sheet is on its way out, and never says so.
    if (Platform.OS !== 'ios') runNext();
  };
  return (
    <BottomSheet
      label={t('chat.moreOptions')}
      visible={open !== null}
      page={open ?? ''}
      onClose={onClose}
      onGone={runNext}
    >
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
