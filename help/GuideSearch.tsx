import { TextInput, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { QUESTION_LENGTH } from '@/core/help/normalizeSupport';
import { useI18n } from '@/core/i18n/I18nProvider';
import { fontStyle, inputTextAlign, makeStyles, useTheme } from '@/shell/theme';
import { Icon } from '@/shell/ui';

import { helpText } from './helpText';

export interface GuideSearchProps {
  query: string;
  onChange: (query: string) => void;
}

export function GuideSearch({ query, onChange }: GuideSearchProps) {
  const { locale, rtl } = useI18n();
  const { colors } = useTheme();
  const styles = useStyles();
  const label = helpText[locale].search;
  return (
    <View style={styles.frame}>
      <Icon name="search-outline" color="textMuted" />
      <TextInput
        value={query}
        onChangeText={onChange}
        maxLength={QUESTION_LENGTH}
        placeholder={label}
        placeholderTextColor={colors.textMuted}
        aria-label={label}
        returnKeyType="search"
        autoCorrect={false}
        style={[
          fontStyle('body', locale === 'ar'),
          styles.input,
          { textAlign: inputTextAlign(rtl), writingDirection: rtl ? 'rtl' : 'ltr' },
        ]}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  frame: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 16,
    backgroundColor: colors.surface,
  },
  input: { flex: 1, minWidth: 0, minHeight: 52, color: colors.text },
}));
