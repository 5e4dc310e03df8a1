import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Segmented, T } from '@/shell/ui';

export type Method = 'phone' | 'email';

export interface SignUpMethodProps {
  method: Method;
  onChange: (method: Method) => void;
}

export function SignUpMethod({ method, onChange }: SignUpMethodProps) {
  const { t } = useI18n();
  return (
    <>
      <T variant="small" color="textMuted">
        {t('auth.signUpWith')}
      </T>
      <View style={styles.choice}>
        <Segmented
          label={t('auth.signUpWith')}
          items={[
            { value: 'phone', label: t('auth.methodPhone'), icon: 'call-outline' },
            { value: 'email', label: t('auth.methodEmail'), icon: 'mail-outline' },
          ]}
          value={method}
          onChange={onChange}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  choice: { marginTop: spacing.sm, marginBottom: spacing.md },
});
