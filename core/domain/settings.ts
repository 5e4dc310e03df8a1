/**
 * What differs from one deployment to the next, read once from the public build settings.
 * The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, which works only where the
 * name is written out in full. A missing or unreadable setting takes its default.
 */

const siteUrl = webAddress(process.env.EXPO_PUBLIC_SITE_URL, 'https://kavo.example');
const siteHost = siteUrl.replace(/^https?:\/\//i, '').replace(/[:/].*$/, '');

export const settings = {
  /** Empty when no hosted backend is configured. */
  backendUrl: webAddress(process.env.EXPO_PUBLIC_BACKEND_URL, ''),
  backendKey: text(process.env.EXPO_PUBLIC_BACKEND_KEY, ''),
  /** Lets people try the app on the in-memory backend; never in a production build. */
  isDemoAllowed: text(process.env.EXPO_PUBLIC_ALLOW_DEMO, '') === '1',

  /** The public web site, without a final "/". */
  siteUrl,
  siteHost,
  /** The web space of professionals. */
  proSiteUrl: webAddress(process.env.EXPO_PUBLIC_PRO_SITE_URL, `https://pro.${siteHost}`),
  storeId: text(process.env.EXPO_PUBLIC_STORE_ID, 'com.example.kavo'),
  /** The project under which the push service knows the app. Without it phones get no pushes. */
  pushProjectId: text(process.env.EXPO_PUBLIC_PUSH_PROJECT_ID, ''),
  /** Where the support answers questions, without a final "/". */
  supportSiteUrl: webAddress(process.env.EXPO_PUBLIC_SUPPORT_SITE_URL, siteUrl),
  supportEmail: text(process.env.EXPO_PUBLIC_SUPPORT_EMAIL, 'support@kavo.example'),

  mapTilesUrl: tileTemplate(
    process.env.EXPO_PUBLIC_MAP_TILES_URL,
    'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
  ),
  /** Draws calls in the app, from device to device, in place of the web site's call page. */
  hasNativeCalls: text(process.env.EXPO_PUBLIC_NATIVE_CALLS, '') === '1',
  /** Helps two phones find each other when the site's own list of relays can't be read. */
  stunUrl: text(process.env.EXPO_PUBLIC_STUN_URL, 'stun:stun.l.google.com:19302'),

  /** The domain of the technical addresses with which phone accounts sign in. */
  phoneLoginDomain: host(process.env.EXPO_PUBLIC_PHONE_LOGIN_DOMAIN, 'phone.kavo.example'),
  /** An earlier such domain: still recognised, never given to a new account. */
  phoneLoginDomainOld: host(process.env.EXPO_PUBLIC_PHONE_LOGIN_DOMAIN_OLD, 'tel.kavo.example'),

  /** Other companies' hosts that the app links to, or refuses in people's texts. */
  hosts: {
    google: host(process.env.EXPO_PUBLIC_GOOGLE_HOST, 'www.google.com'),
    waze: host(process.env.EXPO_PUBLIC_WAZE_HOST, 'waze.com'),
    whatsappChat: host(process.env.EXPO_PUBLIC_WHATSAPP_CHAT_HOST, 'wa.me'),
    whatsappApi: host(process.env.EXPO_PUBLIC_WHATSAPP_API_HOST, 'api.whatsapp.com'),
    whatsappInvite: host(process.env.EXPO_PUBLIC_WHATSAPP_INVITE_HOST, 'chat.whatsapp.com'),
    telegram: host(process.env.EXPO_PUBLIC_TELEGRAM_HOST, 't.me'),
    linkShortener: host(process.env.EXPO_PUBLIC_LINK_SHORTENER_HOST, 'bit.ly'),
    linkInBio: host(process.env.EXPO_PUBLIC_LINK_IN_BIO_HOST, 'linktr.ee'),
    x: host(process.env.EXPO_PUBLIC_X_HOST, 'x.com'),
    frenchMail: host(process.env.EXPO_PUBLIC_FRENCH_MAIL_DOMAIN, 'free.fr'),
  },
} as const;

function text(value: string | undefined, fallback: string): string {
  return value?.trim() || fallback;
}

/** An http(s) address without its final "/". */
function webAddress(value: string | undefined, fallback: string): string {
  const address = text(value, fallback).replace(/\/+$/, '');
  return /^https?:\/\/[a-z0-9.-]+(:\d+)?(\/\S*)?$/i.test(address) ? address : fallback;
}

function host(value: string | undefined, fallback: string): string {
  const name = text(value, fallback).toLowerCase();
  return /^[a-z0-9-]+(\.[a-z0-9-]+)+$/.test(name) ? name : fallback;
}

function tileTemplate(value: string | undefined, fallback: string): string {
  const template = text(value, fallback);
  return /^https?:\/\/\S+\{z\}\/\{x\}\/\{y\}\.png$/i.test(template) ? template : fallback;
}
