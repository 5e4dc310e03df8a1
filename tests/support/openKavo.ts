import { chromium } from 'playwright-core';
import type { Browser, BrowserContextOptions, LaunchOptions, Locator, Page } from 'playwright-core';

import { serveBuild } from './serveBuild';
import type { StandInBackend } from './standInBackend';

export interface KavoOptions extends BrowserContextOptions {
  /** The page's clock when the app opens; it runs on from there. */
  now?: string;
  path?: string;
  /** Answers for the hosted service; the app is then the one built for it, throughout the file. */
  hosted?: Pick<StandInBackend, 'answer' | 'connect'>;
  /** How many times slower than this machine the page's processor is. */
  slowdown?: number;
}

export interface OpenKavo {
  page: Page;
  /** What the page wrote to its console as an error, or threw. */
  errors: string[];
}

/** A limit is for what never comes: on a busy machine a browser may stand still for half a minute. */
export const LONGEST_WAIT_MS = 90_000;

let browser: Browser | undefined;
let isUnhurried = false;
let server: Awaited<ReturnType<typeof serveBuild>> | undefined;

/** A camera that shows a clock and a microphone that beeps, which every page may use. */
const withFakeDevices = ({ args = [], ...options }: LaunchOptions): LaunchOptions => ({
  ...options,
  args: [...args, '--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
});

/** Opens the built app in a fresh browser profile: a phone in Marrakech unless told otherwise. */
export async function openKavo({
  now,
  path = '/',
  hosted,
  slowdown,
  ...context
}: KavoOptions = {}): Promise<OpenKavo> {
  const { KAVO_BUILD, KAVO_HOSTED_BUILD, KAVO_BROWSER: launch } = process.env;
  const build = hosted ? KAVO_HOSTED_BUILD : KAVO_BUILD;
  if (!build || !launch)
    throw new Error('Start journeys with `npm run e2e`, which builds the app and finds a browser.');
  browser ??= await chromium.launch(withFakeDevices(JSON.parse(launch) as LaunchOptions));
  server ??= await serveBuild(build);

  const profile = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'fr-FR',
    timezoneId: 'Africa/Casablanca',
    ...context,
  });
  profile.setDefaultTimeout(LONGEST_WAIT_MS);
  // Journeys never reach a public server, whatever a screen asks for.
  const { address } = server;
  await profile.route(
    (url) => url.protocol.startsWith('http') && url.origin !== address,
    (route) => route.abort(),
  );
  if (hosted) {
    await profile.route('https://backend.kavo.example/**', hosted.answer);
    await profile.routeWebSocket('wss://backend.kavo.example/**', hosted.connect);
  }
  const page = await profile.newPage();
  const errors: string[] = [];
  page.on('console', (message) => {
    // The requests refused above leave a line each, which says nothing about the app.
    const isOurs =
      !/^https?:/.test(message.location().url) || message.location().url.startsWith(address);
    if (message.type() === 'error' && isOurs) errors.push(message.text());
  });
  page.on('pageerror', (error) => errors.push(String(error)));
  if (!slowdown) {
    await page.clock.install({ time: now });
    pressUnhurried(page);
  }
  if (slowdown) {
    const session = await profile.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  }
  await page.goto(address + path);
  return { page, errors };
}

/**
 * Leaves each control a second on the screen before `click()` presses it, as people do: none is
 * taken for the second tap of a double tap. `page.mouse` stays as hasty as one likes.
 */
function pressUnhurried(page: Page) {
  if (isUnhurried) return;
  isUnhurried = true;
  const locators = Object.getPrototypeOf(page.locator('html')) as Locator;
  const click = Reflect.get(locators, 'click') as (
    this: Locator,
    ...rest: unknown[]
  ) => Promise<void>;
  locators.click = async function (this: Locator, ...options) {
    await this.waitFor();
    await this.page().clock.fastForward(1000);
    await click.apply(this, options);
  };
}

export async function closeKavo() {
  await browser?.close();
  await server?.close();
  browser = undefined;
  server = undefined;
}
