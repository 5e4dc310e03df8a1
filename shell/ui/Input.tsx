import { useId, useState, type Ref } from 'react';
import { TextInput, View, type KeyboardTypeOptions, type TextInputProps } from 'react-native';

import { asciiTyped } from '@/core/domain/digits';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { fontStyle, inputTextAlign, makeStyles, useTheme } from '@/shell/theme';

import { describedBy, invalidState } from './browserControls';
import { Spoken } from './Spoken';
import { T } from './T';

export interface InputProps extends TextInputProps {
  label: string;
  error?: string;
  hint?: string;
  ref?: Ref<TextInput>;
}

const NUMBER_KEYBOARDS: readonly KeyboardTypeOptions[] = [
  'number-pad',
  'decimal-pad',
  'phone-pad',
  'numeric',
  'numbers-and-punctuation',
];
/** Addresses, numbers and codes read left to right in an Arabic form too. */
const LTR_KEYBOARDS: readonly KeyboardTypeOptions[] = [
  ...NUMBER_KEYBOARDS,
  'email-address',
  'url',
  'visible-password',
];

export function Input({
  label,
  error,
  hint,
  style,
  onFocus,
  onBlur,
  onChangeText,
  ...field
}: InputProps) {
  const styles = useStyles();
  const { colors, scheme } = useTheme();
  const { locale, rtl } = useI18n();
  const [focused, setFocused] = useState(false);
  const lineId = useId();
  const { keyboardType = 'default' } = field;
  const writtenLtr = !rtl || LTR_KEYBOARDS.includes(keyboardType);

  return (
    <View style={styles.block}>
      <T variant="caption">{label}</T>
      <TextInput
        {...field}
        aria-label={label}
        accessibilityHint={error || hint || field.accessibilityHint}
        {...describedBy(error || hint ? lineId : undefined)}
        {...invalidState(Boolean(error))}
        placeholderTextColor={colors.textMuted}
        cursorColor={colors.accent}
        selectionColor={colors.accent}
        keyboardAppearance={scheme}
        // So that every form reads the same digits.
        onChangeText={(text) =>
          onChangeText?.(NUMBER_KEYBOARDS.includes(keyboardType) ? asciiTyped(text) : text)
        }
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[
          styles.field,
          fontStyle('body', locale === 'ar'),
          { textAlign: inputTextAlign(rtl), writingDirection: writtenLtr ? 'ltr' : 'rtl' },
          field.multiline && styles.multiline,
          focused && styles.focused,
          Boolean(error) && styles.invalid,
          style,
        ]}
      />
      <Spoken id={lineId} variant="small" color="danger" text={error} style={styles.line} />
      {!error && hint ? (
        <T id={lineId} variant="small" color="textMuted" style={styles.line}>
          {hint}
        </T>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  block: { marginBottom: spacing.md },
  field: {
    minHeight: 54,
    marginTop: 6,
    paddingHorizontal: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 16,
    backgroundColor: colors.surface,
    color: colors.text,
  },
  multiline: { minHeight: 110, paddingTop: spacing.md, textAlignVertical: 'top' },
  focused: { borderWidth: 2, borderColor: colors.accent },
  invalid: { borderWidth: 2, borderColor: colors.danger },
  line: { marginTop: 6 },
}));
