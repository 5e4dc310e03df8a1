import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, StyleSheet } from 'react-native';

import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { Avatar, Button, Chip, Input, ListItem, Notice, QrCode, Query, Spoken, Stars, T } from '.';

describe('T', () => {
  it('has a heading level only as a heading', async () => {
    await renderInApp(
      <>
        <T variant="display" role="heading">
          Page
        </T>
        <T role="heading">Bloc</T>
        <T>Texte</T>
      </>,
    );
    const level = (text: string) => screen.getByText(text).props['aria-level'];
    expect([level('Page'), level('Bloc'), level('Texte')]).toEqual([1, 2, undefined]);
  });

  it.each([
    ['Ménage demi-journée (4 h)', 'Ménage demi-journée (4\u00A0h)'],
    ['تنظيف نصف يوم (4 ساعات)', 'تنظيف نصف يوم (4\u00A0ساعات)'],
    ['Prêt ? 12 heures', 'Prêt\u00A0? 12 heures'],
  ])('keeps together what belongs together: %s', async (text, shown) => {
    await renderInApp(<T testID="text">{text}</T>);
    expect(screen.getByTestId('text').props.children).toContain(shown);
  });

  it('gives enlarged Arabic text its room', async () => {
    await renderInApp(<T style={{ fontSize: 22 }}>مرحبا</T>, { locale: 'ar' });
    expect(StyleSheet.flatten(screen.getByText('مرحبا').props.style).lineHeight).toBe(39);
  });
});

describe('Button', () => {
  it('says why it cannot be pressed', async () => {
    const send = jest.fn();
    await renderInApp(<Button title="Send" disabled disabledReason onPress={send} />, {
      locale: 'en',
    });
    const button = screen.getByRole('button', { name: 'Send', disabled: true });
    await userEvent.press(button);
    expect(send).not.toHaveBeenCalled();
    expect(screen.getByText('Fill in the required fields first.')).toBeOnTheScreen();
    expect(button.props.accessibilityHint).toBe('Fill in the required fields first.');
  });

  it('takes no second press while it works', async () => {
    const send = jest.fn();
    await renderInApp(<Button title="Envoyer" loading disabled disabledReason onPress={send} />);
    await userEvent.press(screen.getByRole('button', { name: 'Envoyer', busy: true }));
    expect(send).not.toHaveBeenCalled();
    expect(screen.queryByText('Remplissez d’abord les champs demandés.')).toBeNull();
  });
});

it('announces a chip of a group as a radio button', async () => {
  await renderInApp(
    <>
      <Chip radio selected label="Salon" />
      <Chip selected label="Urgent" />
    </>,
  );
  expect(screen.getByRole('radio', { name: 'Salon', checked: true })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Urgent', selected: true })).toBeOnTheScreen();
});

it('shows the error of a field in place of its hint, and writes numbers left to right', async () => {
  await renderInApp(
    <Input label="الهاتف" keyboardType="phone-pad" hint="تلميح" error="رقم غير صحيح" />,
    { locale: 'ar' },
  );
  const field = screen.getByLabelText('الهاتف');
  expect(field.props.accessibilityHint).toBe('رقم غير صحيح');
  expect(screen.queryByText('تلميح')).toBeNull();
  expect(StyleSheet.flatten(field.props.style)).toMatchObject({
    textAlign: 'right',
    writingDirection: 'ltr',
  });
});

it('marks the direction of a line that goes on in another style', async () => {
  await renderInApp(
    <T>
      {'\u2068سلمى\u2069 '}
      <T>n° 1003</T>
    </T>,
  );
  expect(screen.getByText('\u200E\u2068سلمى\u2069 n° 1003')).toBeOnTheScreen();
});

it('takes an Arabic keyboard’s numbers as Latin ones, and leaves texts alone', async () => {
  const type = jest.fn();
  await renderInApp(
    <>
      <Input label="Prix" keyboardType="decimal-pad" onChangeText={type} />
      <Input label="Nom" onChangeText={type} />
    </>,
  );
  for (const label of ['Prix', 'Nom'])
    await fireEvent.changeText(screen.getByLabelText(label), '٧٠٫٥');
  expect(type.mock.calls).toEqual([['70.5'], ['٧٠٫٥']]);
});

it('opens a list item, and leaves a plain one alone', async () => {
  const open = jest.fn();
  await renderInApp(
    <>
      <ListItem title="Adresse" onPress={open} />
      <ListItem title="Ville" />
    </>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Adresse' }));
  expect(open).toHaveBeenCalledTimes(1);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

it('reads aloud, once, what went wrong and what changes', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const page = (price: string) => (
    <>
      <Notice tone="danger" text="Refusé" />
      <Notice text="Bon à savoir" />
      <Spoken text={price} />
      <Spoken atOnce text="En attente" />
    </>
  );
  const { rerender } = await renderInApp(page('200 DH'));
  await rerender(page('210 DH'));
  expect(say.mock.calls).toEqual([
    ['Refusé', { priority: 'high' }],
    ['En attente', { queue: true }],
    ['210 DH', { queue: true }],
  ]);
  expect(screen.getAllByRole('alert')).toHaveLength(1);
});

it('takes a rating from a screen reader', async () => {
  const rate = jest.fn();
  await renderInApp(<Stars value={3} onChange={rate} />);
  const stars = screen.getByLabelText('Note : 3 sur 5');
  await fireEvent(stars, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(rate).toHaveBeenCalledWith(4);
});

describe('Query', () => {
  const query = {
    isPending: false,
    isError: false,
    error: null as unknown,
    data: undefined as string | undefined,
    refetch: jest.fn(),
  };
  const offline = { isError: true, error: new ApiError('NETWORK') };

  function Draft({ saved }: { saved: string }) {
    const [text, setText] = useState(saved);
    return <Input label="Note" value={text} onChangeText={setText} />;
  }
  const show = (state: Partial<typeof query>) => (
    <Query query={{ ...query, ...state }}>{(data) => <Draft saved={data} />}</Query>
  );

  it('offers another try when there is nothing to show', async () => {
    await renderInApp(show(offline));
    expect(screen.getByText(/^Connexion impossible/)).toBeOnTheScreen();
    await userEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
    expect(query.refetch).toHaveBeenCalledTimes(1);
  });

  it('leads back from what does not exist', async () => {
    await renderInApp(show({ isError: true, error: new ApiError('BOOKING_NOT_FOUND') }));
    expect(screen.getByText('Réservation introuvable.')).toBeOnTheScreen();
    expect(screen.getByRole('button')).toHaveAccessibleName('Retour');
  });

  it('keeps what is typed when a refresh fails', async () => {
    const { rerender } = await renderInApp(show({ data: 'a' }));
    await fireEvent.changeText(screen.getByLabelText('Note'), 'a, puis b');
    await rerender(show({ data: 'a', ...offline }));
    expect(screen.getByLabelText('Note').props.value).toBe('a, puis b');
    expect(screen.getByText(/^Connexion impossible/)).toBeOnTheScreen();
  });

  it('has a sentence for an error it does not know', async () => {
    await renderInApp(show({ isError: true, error: new ApiError('BRAND_NEW') }));
    expect(
      screen.getByText('Une erreur est survenue. Réessayez dans un instant.'),
    ).toBeOnTheScreen();
  });
});

it('shows the new photo after one that failed', async () => {
  const photo = (letter: string) => `data:image/jpeg;base64,${letter}`;
  const avatar = (letter: string) => (
    <Avatar name="Salma  El Idrissi" photo={photo(letter)} size={96} />
  );
  const { rerender, root } = await renderInApp(avatar('A'));
  const images = () => root?.queryAll((node) => node.props.recyclingKey !== undefined) ?? [];
  await fireEvent(images()[0]!, 'error', { nativeEvent: {} });
  expect(screen.getByText('SE', { includeHiddenElements: true })).toBeOnTheScreen();
  await rerender(avatar('B'));
  expect(screen.queryByText('SE', { includeHiddenElements: true })).toBeNull();
});

it('draws a QR code upright', async () => {
  await renderInApp(<QrCode value="a" size={200} label="Code" />);
  const code = screen.getByLabelText('Code');
  const [path] = code.queryAll((node) => typeof node.props.d === 'string');
  // The standard's one fixed dark module: 8 from the bottom, beside the lower finder pattern.
  expect(path?.props.d).toContain('M10 15h1v1h-1z');
  expect(path?.props.d.startsWith('M2 2h1v1h-1z')).toBe(true);
});
