import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Press } from '@/shell/ui';
import { Overlay } from '@/shell/ui/Overlay';
import { PhotoButton } from '@/shell/ui/PhotoButton';
import { useSideEdge } from '@/shell/ui/useSideEdge';

const ARMED_AFTER_MS = 400;

export interface PhotoViewerProps {
  address: string;
  onClose: () => void;
}

export function PhotoViewer({ address, onClose }: PhotoViewerProps) {
  const { t } = useI18n();
  return (
    <Overlay label={t('chat.photo')} onClose={onClose}>
      <Photo address={address} onClose={onClose} />
    </Overlay>
  );
}

/** Apart, because the phone's edges are known only inside the overlay. */
function Photo({ address, onClose }: PhotoViewerProps) {
  const { t } = useI18n();
  const { top } = useSafeAreaInsets();
  const edge = useSideEdge();
  // The press that opened the photo must not also close it.
  const isArmed = useRef(false);
  useEffect(() => {
    const timer = setTimeout(() => {
      isArmed.current = true;
    }, ARMED_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.screen}>
      <Press
        role="button"
        aria-label={t('chat.closePhoto')}
        onPress={() => isArmed.current && onClose()}
        style={styles.backdrop}
      >
        <Image
          source={{ uri: address }}
          contentFit="contain"
          aria-hidden
          accessibilityIgnoresInvertColors
          style={styles.photo}
        />
      </Press>
      <View style={[styles.close, { top: top + spacing.sm, end: edge + spacing.lg }]}>
        <PhotoButton icon="close" label={t('chat.closePhoto')} onPress={onClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'rgba(10, 6, 9, 0.96)' },
  backdrop: { flex: 1, justifyContent: 'center' },
  photo: { width: '100%', height: '80%' },
  close: { position: 'absolute' },
});
