import { Image, type ImageSource } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Overlay } from '@/shell/ui/Overlay';
import { PhotoButton } from '@/shell/ui/PhotoButton';
import { useSideEdge } from '@/shell/ui/useSideEdge';

export interface PhotoViewerProps {
  photo: ImageSource;
  onClose: () => void;
}

/** One photo over the whole screen. */
export function PhotoViewer({ photo, onClose }: PhotoViewerProps) {
  const { t } = useI18n();
  return (
    <Overlay label={t('chat.photo')} onClose={onClose}>
      <View style={styles.screen}>
        <Image
          source={photo}
          contentFit="contain"
          accessible
          accessibilityLabel={t('chat.photo')}
          style={styles.photo}
        />
        <CloseButton onPress={onClose} />
      </View>
    </Overlay>
  );
}

function CloseButton({ onPress }: { onPress: () => void }) {
  const { t } = useI18n();
  const { top } = useSafeAreaInsets();
  const edge = useSideEdge();
  return (
    <View style={[styles.close, { top: top + spacing.md, end: edge + spacing.lg }]}>
      <PhotoButton icon="close" label={t('common.close')} onPress={onPress} />
    </View>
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
  close: { position: 'absolute' },
});
