import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { visibleIn } from '@/tests/support/visibleIn';

afterAll(closeKavo);

it('answers a question in the language shown, and loads no other', async () => {
  const { page, errors } = await openKavo({
    now: '2026-05-04T09:00:00Z',
    path: '/help?ref=AB12',
    locale: 'ar-MA',
  });
  const { button, field, text } = visibleIn(page);
  await text(/AB12/).waitFor();
  await field('البحث في الأدلة').fill('كيفاش نلغي الموعد');
  await button(/^إلغاء موعد أو تغييره/).click();
  await text('01').waitFor();
  await button('مهني').click();
  await field('البحث في الأدلة').fill('');
  await button(/^الرد على تقييم/).waitFor();
  expect(await page.getByText('Annuler ou modifier un rendez-vous').count()).toBe(0);
  expect(errors).toEqual([]);
});
