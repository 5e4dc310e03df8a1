import { View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Empty } from '@/shell/ui/Empty';

/** All there is to see in a build that has no backend. */
export function ServiceUnavailable() {
  const styles = useStyles();
  const { t } = useI18n();
  return (
    <View style={styles.page}>
      <Empty
        icon="construct-outline"
        title={t('state.unavailableTitle')}
        body={t('state.unavailableBody')}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.background },
}));
