import { ActivityIndicator, TextInput, useWindowDimensions, View } from 'react-native';

import { minTouchTarget } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { fontStyle, inputTextAlign, makeStyles, useTheme } from '@/shell/theme';
import { Icon, Press } from '@/shell/ui';

import { TEXT_MAX } from './outbox';

const HIGHEST = 140;

export interface MessageFieldProps {
  /** Whom it goes to; empty when nobody knows. */
  name: string;
  value: string;
  onChange: (text: string) => void;
}

/** Grows with its text, and scrolls once it is high enough. */
export function MessageField({ name, value, onChange }: MessageFieldProps) {
  const styles = useStyles();
  const { colors, scheme } = useTheme();
  const { t, locale, rtl } = useI18n();
  const { height } = useWindowDimensions();
  return (
    <TextInput
      multiline
      value={value}
      onChangeText={onChange}
      maxLength={TEXT_MAX}
      placeholder={t('chat.messagePh')}
      aria-label={name ? t('chat.writeTo', { name }) : t('chat.placeholder')}
      placeholderTextColor={colors.textMuted}
      cursorColor={colors.accent}
      selectionColor={colors.accent}
      keyboardAppearance={scheme}
      style={[
        fontStyle('body', locale === 'ar'),
        styles.field,
        // Sideways a high one would leave no room for itself.
        { maxHeight: Math.min(HIGHEST, height / 4) },
        { textAlign: inputTextAlign(rtl), writingDirection: rtl ? 'rtl' : 'ltr' },
      ]}
    />
  );
}

export interface SendButtonProps {
  isSending: boolean;
  onPress: () => void;
}

export function SendButton({ isSending, onPress }: SendButtonProps) {
  const { t } = useI18n();
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <Press
      role="button"
      aria-label={t('common.send')}
      aria-busy={isSending}
      aria-disabled={isSending}
      disabled={isSending}
      onPress={onPress}
      style={styles.target}
    >
      <View style={styles.send}>
        {isSending ? (
          <ActivityIndicator size="small" color={colors.textOnButton} />
        ) : (
          <Icon name="arrow-up" color="textOnButton" />
        )}
      </View>
    </Press>
  );
}

/** Lets a browser's field grow with its text, as a phone's does. */
const growing: object = { fieldSizing: 'content' };

const useStyles = makeStyles((colors) => ({
  field: {
    flex: 1,
    minHeight: 42,
    paddingVertical: 9,
    paddingHorizontal: 4,
    color: colors.text,
    textAlignVertical: 'center',
    // The frame around it shows the focus.
    outlineWidth: 0,
    ...growing,
  },
  target: {
    width: minTouchTarget,
    height: minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  send: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: colors.button,
  },
}));
