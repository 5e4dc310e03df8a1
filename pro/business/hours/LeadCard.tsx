import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Chip } from '@/shell/ui';

import { hoursText } from './hoursText';
import { StepCard } from './StepCard';
import { LEAD_CHOICES } from './weeklyHours';

export interface LeadCardProps {
  /** Minutes, or null for none. */
  value: number | null;
  onChange: (minutes: number | null) => void;
}

export function LeadCard({ value, onChange }: LeadCardProps) {
  const styles = useStyles();
  const t = hoursText(useLang().lang);
  return (
    <StepCard title={t.leadTitle} help={t.leadShort}>
      <View role="radiogroup" aria-label={t.leadTitle} style={styles.chips}>
        {LEAD_CHOICES.map((minutes) => (
          <Chip
            key={minutes}
            radio
            label={minutes === null ? t.leadNoneShort : t.leadOption(minutes)}
            selected={minutes === value}
            onPress={() => onChange(minutes)}
          />
        ))}
      </View>
    </StepCard>
  );
}

const useStyles = makeStyles(() => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
}));
