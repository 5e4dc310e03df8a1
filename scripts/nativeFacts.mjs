/**
 * What phones must find in the native projects, and why. A row is the text that stands there; find
 * it with `npm run prebuild -- --show`, which lists all that the projects hold.
 *
 * `npm run prebuild` fails when a row is missing in the projects, and when they hold something that
 * has no row here: a package may bring a permission that nobody asked for. Of settings there are
 * hundreds: only those named here are looked at.
 */
export const nativeFacts = {
  /** Phones would get an Expo package as its makers compiled it, unless package.json says "from source". */
  'Patched package': {
    'expo-document-picker (from source)': 'opens from the window that is in front on iOS 27',
    'expo-image-picker (from source)': 'the same',
    'expo-web-browser (from source)': 'the same',
    'react-native-callkeep': 'rings in the call screen of Android; nobody compiles it for us',
  },
  'Android permission': {
    INTERNET: 'everything',
    ACCESS_NETWORK_STATE: 'pictures wait for a network',
    VIBRATE: 'alerts for urgent requests',
    ACCESS_COARSE_LOCATION: 'professionals nearby',
    ACCESS_FINE_LOCATION: 'filling in an address; trips',
    FOREGROUND_SERVICE: 'trips go on with the screen off',
    FOREGROUND_SERVICE_LOCATION: 'trips go on with the screen off',
    CAMERA: 'photos of a job, an identity card, a shop',
    READ_EXTERNAL_STORAGE: 'photos, up to Android 12',
    WRITE_EXTERNAL_STORAGE: 'photos, up to Android 12',
    RECORD_AUDIO: 'calls and videos',
    POST_NOTIFICATIONS: 'notifications',
    RECEIVE_BOOT_COMPLETED: 'planned notifications outlive a restart',
    MANAGE_OWN_CALLS: 'calls in the phone’s own call screen',
    FOREGROUND_SERVICE_PHONE_CALL: 'a call goes on with the screen off',
    FOREGROUND_SERVICE_MICROPHONE: 'the same, and the other side still hears us',
    MODIFY_AUDIO_SETTINGS: 'the loudspeaker during a call',
    BLUETOOTH: 'headsets during a call, up to Android 11',
    WAKE_LOCK: 'a call goes on with the screen off',
    SYSTEM_ALERT_WINDOW: 'the menu of development builds',
  },
  /** Those that go on while the app is closed, with the kind of work they may do. */
  'Android service': {
    'LocationTaskService (location)': 'trips go on with the screen off',
    'VoiceConnectionService (phoneCall|microphone)': 'a call goes on with the screen off',
    'MediaProjectionService (mediaProjection)': 'comes with calls; we never share a screen',
  },
  'Android link': {
    'kavo://…': 'links between our own screens',
    'https://kavo.example/r/…': 'a salon’s page',
    'https://kavo.example/reserver/…': 'a salon’s page',
    'https://kavo.example/rejoindre': 'an invitation to a team',
    'https://kavo.example/mes-rendez-vous': 'links of our messages',
    'https://kavo.example/pro': 'the professionals’ space',
    'https://kavo.example/app': 'the menu',
    'https://kavo-pro.example/r/…': 'the same on the professionals’ site',
    'https://kavo-pro.example/reserver/…': 'the same on the professionals’ site',
    'https://kavo-pro.example/rejoindre': 'the same on the professionals’ site',
    'https://kavo-pro.example/mes-rendez-vous': 'the same on the professionals’ site',
    'https://kavo-pro.example/pro': 'the same on the professionals’ site',
    'https://kavo-pro.example/app': 'the same on the professionals’ site',
  },
  /** Files that notification channels name. */
  'Android sound': { 'kavo_request.wav': 'new requests of clients' },
  'Android setting': {
    'launchMode = singleTask': 'a link or a notification finds the app that is open',
    'supportsRtl = true': 'Arabic',
    'windowSoftInputMode = adjustResize': 'the keyboard covers no field',
    'fullBackupContent = @xml/secure_store_backup_rules':
      'no session in a backup, up to Android 11',
    'dataExtractionRules = @xml/secure_store_data_extraction_rules': 'no session in a backup',
    'expo.modules.updates.ENABLED = true': 'updates over the air',
    'expo.modules.updates.EXPO_UPDATE_URL = https://updates.kavo.example/manifest': 'the same',
    'expo.modules.updates.EXPO_RUNTIME_VERSION = @string/expo_runtime_version': 'the same',
    'expo.modules.notifications.default_notification_icon = @drawable/notification_icon':
      'the app’s sign beside a notification, not a plain square',
    'com.google.firebase.messaging.default_notification_icon = @drawable/notification_icon':
      'the same while the app is closed',
    'newArchEnabled = true': 'our packages know no other',
    'hermesEnabled = true': 'the engine that `npm run bundles` checks our code with',
    'edgeToEdgeEnabled = true': 'screens leave room for the bars themselves',
  },

  'iPhone language': { fr: '', ar: '', en: '', es: '' },
  /** Each with its reason in every language: see assets/permissions. */
  'iPhone permission': {
    NSCameraUsageDescription: 'photos of a job, an identity card, a shop',
    NSPhotoLibraryUsageDescription: 'the same from the library',
    NSMicrophoneUsageDescription: 'calls and videos',
    NSLocationWhenInUseUsageDescription: 'professionals nearby; filling in an address; trips',
    NSLocationAlwaysUsageDescription: 'never asked for, but the store wants it with the package',
    NSLocationAlwaysAndWhenInUseUsageDescription: 'the same',
    NSMotionUsageDescription: 'never asked for, but the store refuses the location package without',
  },
  'iPhone background mode': {
    location: 'trips go on with the screen off',
    audio: 'a call goes on behind another app',
    voip: 'calls in the phone’s own call screen',
    'remote-notification': 'calls ring while the app is closed',
    fetch: 'comes with background tasks',
  },
  'iPhone entitlement': {
    'aps-environment = development': 'notifications; signing for the store changes the value',
    'associated-domains = applinks:kavo.example': 'links of our web site',
    'associated-domains = applinks:kavo-pro.example': 'links of the professionals’ site',
  },
  'iPhone sound': { 'kavo_request.wav': 'new requests of clients' },
  'iPhone setting': {
    'CFBundleDisplayName = Kavo': 'the name under the icon',
    'EXUpdatesEnabled = true': 'updates over the air',
    'EXUpdatesURL = https://updates.kavo.example/manifest': 'the same',
    'EXUpdatesRuntimeVersion = 7': 'the same',
    'UIUserInterfaceStyle = Automatic': 'dark colours when the phone has them',
    'UIApplicationSceneManifest = {"UIApplicationSupportsMultipleScenes":false,"UISceneConfigurations":{"UIWindowSceneSessionRoleApplication":[{"UISceneConfigurationName":"Default Configuration","UISceneDelegateClassName":"EXExpoAppSceneDelegate"}]}}':
      'iOS 27 ends an app at its launch without it',
  },
};

/** The settings that the facts above are made with. */
export const FACT_SETTINGS = {
  EXPO_PUBLIC_SITE_URL: 'https://kavo.example',
  EXPO_PUBLIC_PRO_SITE_URL: 'https://kavo-pro.example',
  EXPO_PUBLIC_UPDATES_URL: 'https://updates.kavo.example/manifest',
  EXPO_PUBLIC_RUNTIME_VERSION: '7',
  EXPO_PUBLIC_STORE_ID: '',
};

const nameOf = (row) => row.split(' = ')[0];

/** One line for each difference between the projects and the table. */
export function differences(found) {
  return Object.entries(nativeFacts).flatMap(([kind, rows]) => {
    const present = [...new Set(found[kind])];
    const missing = Object.entries(rows)
      .filter(([row]) => !present.includes(row))
      .map(([row, why]) => {
        const other = present.filter((each) => nameOf(each) === nameOf(row) && !(each in rows));
        return `${kind} missing: ${row} (${why})${other.map((each) => `; found: ${each}`).join('')}`;
      });
    const surplus = kind.endsWith(' setting') ? [] : present.filter((row) => !(row in rows));
    return [...missing, ...surplus.map((row) => `${kind} without a row in the table: ${row}`)];
  });
}
