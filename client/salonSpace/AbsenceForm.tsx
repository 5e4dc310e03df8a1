import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import { CLOCK_TIME, hoursValid } from '@/core/domain/clockTime';
import { spacing } from '@/core/domain/theme';
import { isCalendarDay, zonedTimeToUtc } from '@/core/domain/zonedTime';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Gap, Input, Notice, T, useErrorMessage } from '@/shell/ui';

import { salonSpaceText } from './salonSpaceText';
import { WORKSPACES_KEY } from './salonSpaceQueries';

export interface AbsenceFormProps {
  memberId: string;
  day: string;
}

/** Blocks a part of the shown day for the member. */
export function AbsenceForm({ memberId, day }: AbsenceFormProps) {
  const { t, locale } = useI18n();
  const text = salonSpaceText(locale);
  const errorMessage = useErrorMessage();
  const queryClient = useQueryClient();
  const [hours, setHours] = useState({ start: '09:00', end: '10:00' });
  const absence = useMutation({
    meta: { about: (onDay: string) => `${text.absence} · ${onDay}` },
    mutationFn: (onDay: string) => {
      const at = (time: string) => zonedTimeToUtc(onDay, time).toISOString();
      return api.salon.absence(memberId, at(hours.start), at(hours.end));
    },
    onSettled: () => queryClient.invalidateQueries({ queryKey: WORKSPACES_KEY }),
  });

  // What became of one day is not said beside another.
  const { reset } = absence;
  useEffect(() => reset, [day, reset]);

  const isReadable = CLOCK_TIME.test(hours.start) && CLOCK_TIME.test(hours.end);
  const field = (name: 'start' | 'end') => (
    <View style={styles.field}>
      <Input
        label={text[name]}
        value={hours[name]}
        onChangeText={(typed) => {
          reset();
          setHours({ ...hours, [name]: typed });
        }}
        error={
          name === 'end' && isReadable && !hoursValid([hours])
            ? t('validation.timeRange')
            : undefined
        }
        placeholder="09:00"
        maxLength={5}
        keyboardType="numbers-and-punctuation"
        editable={!absence.isPending}
      />
    </View>
  );
  return (
    <>
      <Card>
        <T variant="heading" role="heading">
          {text.absence}
        </T>
        <View style={styles.hours}>
          {field('start')}
          {field('end')}
        </View>
        <Button
          variant="secondary"
          title={text.block}
          loading={absence.isPending}
          disabled={!isCalendarDay(day) || !hoursValid([hours])}
          disabledReason
          onPress={() => absence.mutate(day)}
        />
        {absence.isSuccess && <Notice tone="success" announce text={text.absenceSaved} />}
        {absence.isError && <Notice tone="danger" text={errorMessage(absence.error)} />}
      </Card>
      <Gap size="lg" />
    </>
  );
}

const styles = StyleSheet.create({
  hours: { flexDirection: 'row', gap: spacing.md },
  field: { flex: 1 },
});
