import { Image } from 'expo-image';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Glyph } from '@/shell/ui/Glyph';
import { ModalFrame } from '@/shell/ui/ModalFrame';

export interface PhotoViewerProps {
  address: string;
  onClose: () => void;
}

/** One photo over the whole screen. */
export function PhotoViewer({ address, onClose }: PhotoViewerProps) {
  return (
    <Modal
      visible
      transparent
      animationType="fade"
      // An iPhone held sideways would else turn it upright.
      supportedOrientations={['portrait', 'landscape']}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <ModalFrame>
        <View style={styles.screen} aria-modal>
          <Image source={{ uri: address }} contentFit="contain" style={styles.photo} />
          <CloseButton onPress={onClose} />
        </View>
      </ModalFrame>
    </Modal>
  );
}

function CloseButton({ onPress }: { onPress: () => void }) {
  const { t } = useI18n();
  const { top } = useSafeAreaInsets();
  return (
    <Pressable
      role="button"
      aria-label={t('common.close')}
      onPress={onPress}
      style={({ pressed }) => [styles.close, { top: top + spacing.md }, pressed && styles.pressed]}
    >
      <Glyph name="close" size={24} color="#FFFFFF" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(10, 8, 10, 0.94)',
  },
  photo: { width: '100%', height: '80%' },
  close: {
    position: 'absolute',
    end: spacing.lg,
    width: minTouchTarget,
    height: minTouchTarget,
    borderRadius: minTouchTarget / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  pressed: { opacity: 0.6 },
});
