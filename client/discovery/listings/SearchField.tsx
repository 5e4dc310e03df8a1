import type { RefObject } from 'react';
import { TextInput, View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { fontStyle, inputTextAlign, makeStyles, useTheme } from '@/shell/theme';
import { Icon, Pressable } from '@/shell/ui';

export interface SearchFieldProps {
  value: string;
  onChange: (text: string) => void;
  placeholder: string;
  inputRef?: RefObject<TextInput | null>;
  /** For a search that opens over the page: it can then be closed while empty, too. */
  open?: boolean;
  onOpen?: () => void;
  /** In place of emptying the field. */
  onClear?: () => void;
}

export function SearchField({
  value,
  onChange,
  placeholder,
  inputRef,
  open = false,
  onOpen,
  onClear = () => onChange(''),
}: SearchFieldProps) {
  const { t, locale, rtl } = useI18n();
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <View style={[styles.frame, open && styles.openFrame]}>
      <Icon name="search-outline" />
      <TextInput
        ref={inputRef}
        value={value}
        onChangeText={onChange}
        onFocus={onOpen}
        {...onClick(onOpen)}
        placeholder={placeholder}
        placeholderTextColor={colors.textMuted}
        aria-label={t('common.search')}
        returnKeyType="search"
        autoCorrect={false}
        style={[
          fontStyle('small', locale === 'ar'),
          styles.input,
          { textAlign: inputTextAlign(rtl), writingDirection: rtl ? 'rtl' : 'ltr' },
        ]}
      />
      {value !== '' || open ? (
        <Pressable
          role="button"
          aria-label={t(value === '' ? 'common.close' : 'common.clearSearch')}
          onPress={onClear}
          style={styles.end}
        >
          <Icon name="close" />
        </Pressable>
      ) : (
        <View style={styles.end}>
          <Icon name={rtl ? 'arrow-back' : 'arrow-forward'} />
        </View>
      )}
    </View>
  );
}

/** In a browser the field keeps the focus when Escape closes the search. */
const onClick = (open: (() => void) | undefined): object => ({ onClick: open });

const useStyles = makeStyles((colors) => ({
  frame: {
    minHeight: 55,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingStart: 14,
    paddingEnd: 4,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 17,
    backgroundColor: colors.surface,
  },
  // The thicker border takes its room from the spacing, so that the text stays in place.
  openFrame: {
    borderWidth: 1.5,
    borderColor: colors.accent,
    paddingStart: 13.5,
    paddingEnd: 3.5,
  },
  input: {
    flex: 1,
    // A browser's field does not shrink below its own width.
    minWidth: 0,
    minHeight: 53,
    color: colors.text,
    // The frame around it is the field. A browser draws its own outline at any width but in this style.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  end: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
}));
