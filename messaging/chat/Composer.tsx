import { useImperativeHandle, useState, type Ref } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { chatPhotosAvailable } from '@/shell/ui';

import { useChat } from './ChatContext';
import { ComposerNotices } from './ComposerNotices';
import { MessageField, SendButton } from './MessageField';
import { QuickReplies } from './QuickReplies';
import { SafetyBanner } from './SafetyBanner';
import { ToolButton } from './ToolButton';
import { ToolSheet, type OpenSheet } from './ToolSheet';
import { useLittleRoom } from './useLittleRoom';
import type { useQuickReplies } from './useQuickReplies';
import type { useSafetyBanner } from './useSafetyBanner';
import { useSendLocation } from './useSendLocation';
import { useSendMedia } from './useSendMedia';

export interface ComposerHandle {
  /** Replaces what stands in the field. */
  write: (text: string) => void;
}

export interface ComposerProps {
  ref: Ref<ComposerHandle>;
  /** At each change that leaves a text. */
  onTyping: () => void;
  /** Answers whether the text is on its way. */
  send: (text: string) => boolean;
  isSending: boolean;
  error: Error | null;
  safety: ReturnType<typeof useSafetyBanner>;
  quick: ReturnType<typeof useQuickReplies>;
}

/** Keeps what is typed to itself, so that a letter does not draw the messages again. */
export function Composer({ ref, onTyping, send, isSending, error, safety, quick }: ComposerProps) {
  const { t } = useI18n();
  const styles = useStyles();
  const { booking, peer, role, rules } = useChat();
  const hasLittleRoom = useLittleRoom();
  const { height } = useWindowDimensions();
  const media = useSendMedia(booking.id);
  const location = useSendLocation(booking.id);
  const [sheet, setSheet] = useState<OpenSheet>(null);
  const [hasTriedLockedTool, setTriedLockedTool] = useState(false);

  const [text, setText] = useState('');
  const write = (next: string) => {
    setText(next);
    if (next.trim()) onTyping();
  };
  const sendText = () => {
    if (send(text.trim())) setText('');
  };
  useImperativeHandle(ref, () => ({ write }));

  const hasPhotos = chatPhotosAvailable();
  const tool = {
    isBusy: media.isSending || location.isSending,
    onLocked: () => setTriedLockedTool(true),
  };
  const showsSafety = safety.state === 'forced' || (safety.state === 'open' && !hasLittleRoom);
  return (
    <View style={styles.composer}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        alwaysBounceVertical={false}
        contentContainerStyle={styles.above}
        style={[styles.scroll, { maxHeight: height / 2 }]}
      >
        {showsSafety && (
          <SafetyBanner role={role} isForced={safety.state === 'forced'} onClose={safety.close} />
        )}
        <ComposerNotices
          textError={error}
          media={media}
          location={location}
          hasTriedLockedTool={hasTriedLockedTool}
        />
        {role === 'professional' && rules.canShareLocation && text === '' && (
          <QuickReplies
            replies={quick.replies}
            inRows={hasLittleRoom}
            onPick={write}
            onDismiss={quick.dismiss}
          />
        )}
        {/* Keeps the field apart from what stands above it, if anything does. */}
        <View />
      </ScrollView>
      <View style={styles.row}>
        <ToolButton
          {...tool}
          icon="add-circle-outline"
          size={26}
          label={t('chat.moreOptions')}
          isUnlocked={rules.canShareLocation}
          onPress={() => setSheet('more')}
        />
        <View style={styles.pill}>
          {hasPhotos && (
            <ToolButton
              {...tool}
              icon="camera-outline"
              size={24}
              label={t('chat.cameraWhat')}
              isUnlocked={rules.canSendMedia}
              onPress={() => setSheet('camera')}
            />
          )}
          <MessageField name={peer.name} value={text} onChange={write} />
          {text.trim() !== '' || isSending ? (
            <SendButton isSending={isSending} onPress={sendText} />
          ) : (
            hasPhotos && (
              <ToolButton
                {...tool}
                icon="images-outline"
                size={24}
                label={t('chat.galleryMedia')}
                isUnlocked={rules.canSendMedia}
                onPress={() => media.sendMedia('gallery')}
              />
            )
          )}
        </View>
      </View>
      <ToolSheet
        open={sheet}
        onClose={() => setSheet(null)}
        sendMedia={media.sendMedia}
        sendLocation={() => void location.sendLocation()}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  composer: { flexShrink: 1 },
  // The field keeps its place: what stands above gives way, and scrolls.
  scroll: { flexGrow: 0, flexShrink: 1 },
  above: { gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.xs },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.xl + 2,
    backgroundColor: colors.surface,
  },
}));
