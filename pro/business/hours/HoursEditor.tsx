import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Button, Notice } from '@/shell/ui';

import { DaysCard } from './DaysCard';
import { HoursCard } from './HoursCard';
import { openDays } from './hoursEdits';
import { hoursText } from './hoursText';
import { LeadCard } from './LeadCard';
import { SaveStatusLine } from './SaveStatusLine';
import { useHoursEditor, type HoursEditorProps } from './useHoursEditor';

/** The opening hours of the week and the minimum notice, stored with one button. */
export function HoursEditor(props: HoursEditorProps) {
  const styles = useStyles();
  const t = hoursText(useLang().lang);
  const { state, edit, chooseSame, lead, chooseLead, warning, status, isUnsaved, save } =
    useHoursEditor(props);

  return (
    <View style={styles.editor}>
      <DaysCard state={state} edit={edit} />
      {openDays(state.week).length > 0 && (
        <HoursCard state={state} edit={edit} onSame={(same) => void chooseSame(same)} />
      )}
      {warning !== '' && (
        <Notice announce tone="warning" icon="alert-circle-outline" text={warning} />
      )}
      <LeadCard value={lead} onChange={chooseLead} />
      <Button
        icon="checkmark"
        title={t.save}
        disabled={!isUnsaved}
        loading={status === 'saving'}
        onPress={() => void save()}
      />
      <SaveStatusLine status={status} isUnsaved={isUnsaved} />
    </View>
  );
}

const useStyles = makeStyles(() => ({ editor: { gap: spacing.lg } }));
