import { useState } from 'react';
import { View } from 'react-native';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Press, T } from '@/shell/ui';

import { hoursText } from './hoursText';

export function AvailabilityIntro() {
  const styles = useStyles();
  const t = hoursText(useLang().lang);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <T variant="display" role="heading">
        {t.title}
      </T>
      <T color="textMuted">{t.subShort}</T>
      <Press
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.link}
      >
        <T variant="bodyStrong" color="accent">
          {isOpen ? t.less : t.more}
        </T>
      </Press>
      {isOpen && (
        <View style={styles.more}>
          <T variant="small">{t.sub}</T>
          <T variant="small">{t.tip}</T>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  link: { minHeight: minTouchTarget, justifyContent: 'center', alignSelf: 'flex-start' },
  more: { gap: spacing.sm },
}));
