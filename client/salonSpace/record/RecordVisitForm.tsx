import { useState } from 'react';

import { isCalendarDay } from '@/core/domain/zonedTime';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Input, Notice, T, useErrorMessage } from '@/shell/ui';

import { clientRecordText } from './clientRecordText';
import { useNewVisit } from './useNewVisit';

const EMPTY = { service: '', formula: '', products: '', note: '', returnDay: '' };

export function RecordVisitForm({ clientId }: { clientId: string }) {
  const { locale } = useI18n();
  const text = clientRecordText(locale);
  const errorMessage = useErrorMessage();
  const [visit, setVisit] = useState(EMPTY);
  const save = useNewVisit(clientId, () => setVisit(EMPTY));
  const { returnDay, ...written } = visit;
  const isReturnValid = returnDay === '' || isCalendarDay(returnDay);

  const field = (name: keyof typeof EMPTY) => ({
    label: text[name],
    value: visit[name],
    onChangeText: (typed: string) => setVisit({ ...visit, [name]: typed }),
    editable: !save.isPending,
  });
  return (
    <Card>
      <T variant="heading" role="heading">
        {text.newVisit}
      </T>
      <Input {...field('service')} maxLength={160} />
      <Input {...field('formula')} multiline maxLength={1000} />
      <Input {...field('products')} multiline maxLength={1000} />
      <Input {...field('note')} multiline maxLength={2000} />
      <Input
        {...field('returnDay')}
        placeholder="2026-12-10"
        error={isReturnValid ? undefined : text.badDay}
        maxLength={10}
        keyboardType="numbers-and-punctuation"
      />
      <Button
        title={text.save}
        loading={save.isPending}
        disabled={!visit.service.trim() || !isReturnValid}
        disabledReason
        onPress={() => save.mutate({ ...written, returnOn: returnDay || null })}
      />
      {save.isSuccess && <Notice tone="success" announce text={text.saved} />}
      {save.isError && <Notice tone="danger" text={errorMessage(save.error)} />}
    </Card>
  );
}
