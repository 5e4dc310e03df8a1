import { clientsText } from './clientsText';

it.each([
  [0, 'Aucune visite passée', 'لا توجد زيارة سابقة'],
  [1, '1 visite', 'زيارة واحدة'],
  [2, '2 visites', 'زيارتان'],
  [11, '11 visites', '11 زيارة'],
  [100, '100 visites', '100 زيارة'],
])('counts %i visits', (count, french, arabic) => {
  expect([clientsText('fr').visits(count), clientsText('ar').visits(count)]).toEqual([
    french,
    arabic,
  ]);
});

it('agrees reminders and the bookings that followed with their own number', () => {
  const tx = clientsText('fr');
  expect(tx.relanceStats(2, 1)).toContain('2 relances, 1 suivie d’une');
  expect(tx.relanceStats(1, 2)).toContain('1 relance, 2 suivies d’une');
});
