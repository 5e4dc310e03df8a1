import { accountText, notifShown, proText, TX } from '.';

const { fr, ar, en } = { fr: proText('fr'), ar: proText('ar'), en: proText('en') };

it('speaks French in an unknown language', () => {
  expect(proText('de')).toBe(fr);
  expect(accountText('de')).toBe(accountText('fr'));
});

it.each([
  [fr.cash.totalHint(0), '0 prestation'],
  [fr.cash.totalHint(2), '2 prestations'],
  [en.cash.totalHint(0), '0 service'],
  [ar.cash.totalHint(0), 'لا توجد خدمات'],
  [ar.cash.totalHint(11), '11 خدمة'],
  [fr.cash.toDeclareHint(2), '2 prestations Kavo, espèces pas encore déclarées'],
  [fr.services.offered(2), '2 proposées'],
  [fr.services.range('1 DH', '2 DH', ''), 'Tarif autorisé\u00a0: de 1 DH à 2 DH'],
  [
    fr.services.range('1 DH', '2 DH', 'heure', '5 DH'),
    'Tarif autorisé\u00a0: de 1 DH à 2 DH par heure · + déplacement\u00a0: 5 DH',
  ],
  [fr.team.summary(0, 1), '0 personne · un rendez-vous à la fois'],
  [fr.team.summary(2, 2), '2 personnes · 2 rendez-vous à la même heure'],
  [en.team.summary(0, 1), '0 people · one appointment at a time'],
  [en.team.summary(1, 1), '1 person · one appointment at a time'],
  [ar.team.summary(2, 2), 'شخصان · موعدان في نفس الساعة'],
  [ar.team.summary(11, 11), '11 شخصًا · 11 موعدًا في نفس الساعة'],
  [TX.ar.newRequests(0), '0 طلبات جديدة'],
  [TX.ar.newRequests(11), '11 طلبًا جديدًا'],
  [TX.ar.newRequests(101), '101 طلب جديد'],
  [TX.ar.count(100), '100 موعد'],
  [TX.ar.declare(100), '100 خدمة منتهية: التصريح بالمبالغ النقدية المستلمة.'],
  [TX.ar.urgent(1), 'طلب طوارئ قربك: أول من يقبل يحصل عليه'],
  [TX.fr.hello(''), 'Bonjour.'],
])('counts and joins: %s', (text, expected) => expect(text).toBe(expected));

it('shows no French notification in another language', () => {
  const french = { title: 'Nouvelle demande', body: 'Ménage, lundi', translated: false };
  expect(notifShown(french, 'booking_requested', 'fr')).toEqual({
    title: 'Nouvelle demande',
    body: 'Ménage, lundi',
  });
  expect(notifShown(french, 'booking_requested', 'ar')).toEqual({
    title: 'طلب حجز جديد',
    body: '',
  });
  const english = { title: 'New request', body: 'Cleaning, Monday', translated: true };
  expect(notifShown(english, 'booking_requested', 'en')).toMatchObject({
    body: 'Cleaning, Monday',
  });
});
