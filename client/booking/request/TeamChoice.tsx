/*
 * Lets the client pick one team member or anyone, as a radio group of chips, and renders nothing
 * for an empty team. A pick also clears the chosen start, so a time selected for one member is not
 * carried over to another.
 */
import { StyleSheet, View } from 'react-native';

import type { TeamMember } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Chip, Section } from '@/shell/ui';

import type { ChangeDraft } from './useRequestDraft';

export type ChosenMember = Pick<TeamMember, 'id' | 'name'>;

export interface TeamChoiceProps {
  team: readonly ChosenMember[];
  /** Null: anyone. */
  member: ChosenMember | null;
  change: ChangeDraft;
}

/** With whom of the salon's team, where the salon lets clients choose. */
export function TeamChoice({ team, member, change }: TeamChoiceProps) {
  const { t } = useI18n();
  if (team.length === 0) return null;

  // "Anyone" is an ordinary choice with a null id. An absent `member` is turned into null too, so
  // the strict comparison selects this chip.
  const choices = [{ id: null, name: t('booking.anyone') }, ...team];
  return (
    <Section title={t('booking.withWho')}>
      <View role="radiogroup" aria-label={t('booking.withWho')} style={styles.choices}>
        {choices.map(({ id, name }) => (
          <Chip
            key={id}
            radio
            label={name}
            selected={id === (member?.id ?? null)}
            onPress={() => change({ memberId: id, start: null })}
          />
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
