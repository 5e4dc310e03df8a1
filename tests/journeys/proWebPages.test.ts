import type { Frame, Route } from 'playwright-core';

import { settings } from '@/core/domain/settings';
import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { PASSWORD, standInBackend } from '@/tests/support/standInBackend';
import { visibleIn } from '@/tests/support/visibleIn';

afterAll(closeKavo);

const TOKEN = 'a-token-for-one-use';
const ELSEWHERE = 'https://elsewhere.example/';

interface PolicyDocument {
  featurePolicy: { allowsFeature: (name: string) => boolean };
}

/** Says what it is given to say, and keeps what it hears. */
const pageSaying = (...messages: string[]) => ({
  contentType: 'text/html',
  body: `<script>
    heard = [];
    addEventListener('message', ({ data }) => heard.push(JSON.parse(data)));
    say = (text) => top.postMessage(text, '*');
    ${messages.map((message) => `say(${JSON.stringify(message)});`).join('\n')}
  </script><iframe src="${ELSEWHERE}frame"></iframe>`,
});
const tabs = (path: string) =>
  JSON.stringify({ type: 'pro-tabs', path, tabs: [{ href: '/pro/messages', badge: 2 }] });

/** A candidate's account, whose space is made of web pages but for a few paths. */
function standInForCandidate() {
  const server = standInBackend();
  const { answer, state } = server;
  state.client.role = 'professional';
  const file = { id: state.client.id, display_name: 'Salma', status: 'draft', kind: 'home' };
  const answerToo = async (route: Route) => {
    const address = route.request().url();
    const json = (body: unknown) =>
      route.fulfill({
        headers: { 'access-control-allow-origin': '*', 'access-control-allow-headers': '*' },
        json: body,
      });
    if (address.includes('/functions/v1/web-session')) return json({ token_hash: TOKEN });
    if (address.includes(`/professionals?select=*&id=eq.${file.id}`)) return json([file]);
    return answer(route);
  };
  return { ...server, answer: answerToo };
}

it('opens web pages with one token, and heeds nobody but them', async () => {
  const { page } = await openKavo({ hosted: standInForCandidate(), path: '/sign-in' });
  const { button, tab, heading } = visibleIn(page);
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));

  const posts: (string | null)[] = [];
  const leave = '{"type":"switch-space"}';
  let isAway = true;
  await page.context().route(`${settings.proSiteUrl}/**`, async (route) => {
    // Not even a site that is there answers whoever only asks for it.
    if (isAway || route.request().method() === 'HEAD') return route.abort();
    await page.waitForTimeout(3000);
    if (route.request().method() === 'POST') posts.push(route.request().postData());
    // What can't be read, or is unknown, changes nothing.
    return route.fulfill(pageSaying('{', '{"type":"sign-out"}', tabs('/pro/agenda')));
  });
  await page.context().route(`${ELSEWHERE}**`, (route) => route.fulfill(pageSaying(leave)));

  const fields = page.getByRole('textbox').filter({ visible: true });
  await fields.first().fill('salma@kavo.example');
  await fields.last().fill(PASSWORD);
  await button('Se connecter').last().click();
  await page.waitForURL((url) => !url.pathname.includes('sign-in'));
  await page.goto(new URL('/pro?page=/pro/agenda', page.url()).href);

  // A site that can't be reached leaves no empty page.
  await button('Réessayer').waitFor();
  isAway = false;
  await button('Réessayer').click();

  // One that is slow is no longer said to be away.
  await page.waitForTimeout(2000);
  expect(await button('Réessayer').count()).toBe(0);

  // The page is asked in, answered, and told where the tabs lead.
  await button('Messages (2)').waitFor();
  const pro = page.frames().find((frame) => frame.url().startsWith(settings.proSiteUrl)) as Frame;
  const mayAskForPlace = () =>
    (document as unknown as PolicyDocument).featurePolicy.allowsFeature('geolocation');
  expect(await pro.evaluate(mayAskForPlace)).toBe(true);
  const hears = (message: object) =>
    pro.waitForFunction(
      (wanted) =>
        (window as unknown as { heard: object[] }).heard.some(
          (one) => JSON.stringify(one) === wanted,
        ),
      JSON.stringify(message),
    );
  const says = (message: string) =>
    pro.evaluate(
      (text) => (window as unknown as { say: (text: string) => void }).say(text),
      message,
    );
  await hears({ type: 'tabs-ack' });
  await tab('Demandes').click();
  await hears({ type: 'navigate', href: '/pro/demandes' });
  await says(tabs('/pro/demandes'));

  // A screen of the app covers the page, which is still there afterwards.
  await tab('Aujourd’hui').click();
  await heading('Votre candidature').waitFor();
  await says(tabs('/pro/agenda'));
  await heading('Votre candidature').waitFor();
  await tab('Agenda').click();
  await hears({ type: 'navigate', href: '/pro/agenda' });
  expect(posts).toEqual([`token_hash=${TOKEN}&lang=fr&theme=system&next=%2Fpro%2Fagenda`]);

  // Wherever the frame has gone, only the space's own site is listened to.
  await pro.evaluate((address) => {
    window.location.href = address;
  }, ELSEWHERE);
  await pro.waitForURL(ELSEWHERE);
  await pro.waitForLoadState();
  // Leaving the space would be over by then.
  await page.waitForTimeout(2000);
  await tab('Agenda').waitFor();

  const kept = await page.evaluate(() =>
    JSON.stringify([localStorage, sessionStorage, history.state]),
  );
  expect([page.url(), kept, ...logged].join()).not.toContain(TOKEN);
});
