import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';

const identifier = process.env.EXPO_PUBLIC_STORE_ID || 'com.example.kavo';
const version = '0.4.0';
/** Stores refuse a build whose number is no higher than the last one's: 0.4.1 is number 4001. */
const buildNumber = version.split('.').reduce((number, part) => number * 1000 + Number(part), 0);
const siteHost = hostOf(process.env.EXPO_PUBLIC_SITE_URL);
const proSiteHost = hostOf(process.env.EXPO_PUBLIC_PRO_SITE_URL) ?? `pro.${siteHost}`;
const linkHosts = siteHost ? [...new Set([siteHost, proSiteHost])] : [];

/** What comes from there runs in the app: only an encrypted address will do. */
const updatesUrl = /^https:\/\/./.exec(process.env.EXPO_PUBLIC_UPDATES_URL ?? '')?.input;

/** A web address that can't be read leaves the links out; the app itself still builds. */
function hostOf(address: string | undefined) {
  try {
    return address ? new URL(address).hostname : null;
  } catch {
    return null;
  }
}

const config: ExpoConfig = {
  name: 'Kavo',
  slug: 'kavo',
  scheme: 'kavo',
  version,
  // An update reaches the apps that have the same native code, and the same name for it.
  ...(updatesUrl && {
    updates: { url: updatesUrl },
    runtimeVersion: process.env.EXPO_PUBLIC_RUNTIME_VERSION || version,
  }),
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  ios: {
    bundleIdentifier: identifier,
    buildNumber: String(buildNumber),
    supportsTablet: true,
    // A call goes on while the user looks something up in another app.
    infoPlist: { UIBackgroundModes: ['audio'] },
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
  },
  android: {
    package: identifier,
    versionCode: buildNumber,
    // Of the push service's project; without it Android phones get no notifications.
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON || undefined,
    // A copy elsewhere would bring back what somebody has deleted, addresses and drafts included.
    allowBackup: false,
    // The phone's call screen runs a service for as long as a call lasts.
    permissions: [
      'android.permission.FOREGROUND_SERVICE_PHONE_CALL',
      'android.permission.FOREGROUND_SERVICE_MICROPHONE',
    ],
    // Our calls keep to the phone's own call screen and never dial or read a number.
    blockedPermissions: [
      'android.permission.BIND_TELECOM_CONNECTION_SERVICE',
      'android.permission.CALL_PHONE',
      'android.permission.READ_PHONE_NUMBERS',
      'android.permission.READ_PHONE_STATE',
    ],
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#000000' },
    intentFilters: linkHosts.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            // As in shell/root/links/universalLinks.ts, which can't be read from here. The rest of the
            // web site stays in the browser. Android combines every host with every path.
            data: [
              ...linkHosts.map((host) => ({ scheme: 'https', host })),
              ...['/r/', '/reserver/'].map((pathPrefix) => ({ pathPrefix })),
              ...['/rejoindre', '/mes-rendez-vous', '/pro', '/app'].map((path) => ({ path })),
            ],
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : [],
  },
  web: { bundler: 'metro', output: 'single', lang: 'fr', favicon: './assets/icon.png' },
  // What an iPhone says when it asks for a permission. They also tell it which languages we speak.
  locales: Object.fromEntries(
    ['fr', 'ar', 'en', 'es'].map((language) => [language, `./assets/permissions/${language}.json`]),
  ),
  plugins: [
    ['expo-router', { root: 'routes' }],
    // iOS 27 ends an app at its launch that does not say which scenes it has.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        imageWidth: 96,
        backgroundColor: '#FBF8F5',
        dark: { image: './assets/splash-dark.png', backgroundColor: '#211B20' },
      },
    ],
    // Without its "supportsRTL", which at every start turns an iPhone's layout back to the direction
    // of the phone's own language.
    'expo-localization',
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-notifications',
      {
        // Android takes its outline alone: of the app's icon, that is a plain square.
        icon: './assets/notification.png',
        sounds: ['./assets/sounds/kavo_request.wav'],
        defaultChannel: 'default',
        // Calls also ring while the app is closed.
        enableBackgroundRemoteNotifications: true,
      },
    ],
    '@config-plugins/react-native-callkeep',
    '@config-plugins/react-native-webrtc',
    'expo-updates',
    'expo-image-picker',
    'expo-font',
    'expo-status-bar',
    'expo-system-ui',
    [
      'expo-location',
      // Trips begin with the app in front, and Android's notification keeps them going: no permission
      // beyond "while in use" is asked for.
      { isAndroidForegroundServiceEnabled: true, isIosBackgroundLocationEnabled: true },
    ],
  ],
};

/** What the plugin for react-native-callkeep says wrongly of that package's services. */
const callServices: Readonly<Record<string, object>> = {
  // Any app could start it.
  'io.wazo.callkeep.RNCallKeepBackgroundMessagingService': { 'android:exported': 'false' },
  'io.wazo.callkeep.VoiceConnectionService': {
    'android:label': '@string/app_name',
    // Without the microphone the other side hears nothing once the screen is dark.
    'android:foregroundServiceType': 'phoneCall|microphone',
  },
};

export default withAndroidManifest(config, (project) => {
  const services = project.modResults.manifest.application?.[0]?.service ?? [];
  for (const { $ } of services) Object.assign($, callServices[$['android:name']]);
  return project;
});
