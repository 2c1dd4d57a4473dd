import type { ExpoConfig } from 'expo/config';

/** What the build reads from its environment. `.env.example` says what each one is for. */
const settingNames = [
  'HEALTH_API_URL',
  'STRAPI_URL',
  'KEYCLOAK_AUTH_URL',
  'KEYCLOAK_URL',
  'KEYCLOAK_REALM',
  'KEYCLOAK_CLIENT_ID',
  'CLIENT_SECRET',
  'KEYCLOAK_REDIRECT_URI',
  'KEYCLOAK_APPSITE_URI',
  'KEYCLOAK_KC_IDP_HINT',
  'APP_USERNAME',
  'APP_PASSWORD',
  'GATEWAY_URL',
  'IS_PRODUCTION',
  'DYANATRACE_ENABLED',
  'DYNATRACE_BEACON_URL',
  'DYNATRACE_APPLICATION_ID',
  'ENV',
  'GEOCODING_API_URL',
  'GEOCODING_API_KEY',
  'BLOOD_DONATION_URL',
  'DEVICE_STAND_IN_URL',
];

const barlow = (face: string) =>
  `node_modules/@expo-google-fonts/barlow/${face}/Barlow_${face}.ttf`;

const faces = {
  Light: { weight: 300, path: barlow('300Light') },
  Regular: { weight: 400, path: barlow('400Regular') },
  Medium: { weight: 500, path: barlow('500Medium') },
  SemiBold: { weight: 600, path: barlow('600SemiBold') },
  Bold: { weight: 700, path: barlow('700Bold') },
  ExtraBold: { weight: 800, path: barlow('800ExtraBold') },
};

const fonts = {
  // iOS takes the names from the files, Android from here.
  ios: { fonts: Object.values(faces).map(({ path }) => path) },
  android: {
    fonts: [
      { fontFamily: 'Barlow', fontDefinitions: Object.values(faces) },
      ...Object.entries(faces).map(([name, face]) => ({
        fontFamily: `Barlow-${name}`,
        fontDefinitions: [face],
      })),
    ],
  },
};

const config: ExpoConfig = {
  name: 'Lumo Zazuz',
  slug: 'lumo-zazuz',
  scheme: 'lumozazuz',
  version: '1.0.0',
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  icon: 'src/assets/app/icon.png',
  web: { bundler: 'metro', output: 'single', favicon: 'src/assets/app/favicon.png' },
  // The permission texts below are French.
  locales: { ar: 'native/arabicTexts.json' },
  // What several screens share is loaded with the first of them, not at the start.
  experiments: { chunking: { mode: 'granular' } },
  android: {
    package: 'test.exemple.lumozazuz',
    adaptiveIcon: {
      foregroundImage: 'src/assets/app/adaptive-icon.png',
      backgroundColor: '#279F2A',
    },
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? 'native/google-services.json',
    // Backups would carry the keys of the secure store to phones that can't open them.
    allowBackup: false,
    // Libraries ask for them, and nothing here needs them: windows over other apps, and advertising.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  ios: {
    bundleIdentifier: 'test.exemple.lumozazuz',
    googleServicesFile: process.env.GOOGLE_SERVICES_PLIST ?? 'native/GoogleService-Info.plist',
    infoPlist: {
      CFBundleLocalizations: ['fr', 'ar'],
      CFBundleDevelopmentRegion: 'fr',
      // The viewer of documents offers to save pictures; without this text that ends the app.
      NSPhotoLibraryAddUsageDescription: 'Pour enregistrer vos documents parmi vos photos.',
      // The monitoring agent starts by hand and never sees an address: some carry secrets.
      DTXAutoStart: false,
      DTXInstrumentWebRequestTiming: false,
    },
  },
  plugins: [
    ['expo-font', fonts],
    ['expo-splash-screen', { image: 'src/assets/app/splash.png', backgroundColor: '#FFFFFF' }],
    ['expo-secure-store', { configureAndroidBackup: false }],
    [
      'expo-local-authentication',
      { faceIDPermission: 'Pour vous connecter sans saisir votre mot de passe.' },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: 'Pour photographier les documents de vos demandes.',
        photosPermission: 'Pour joindre des photos de vos documents à vos demandes.',
        microphonePermission: false,
      },
    ],
    [
      'expo-notifications',
      {
        icon: 'src/assets/app/notification-icon.png',
        sounds: ['src/assets/app/doorbell.wav'],
        // Push messages come while the app is not in front, too.
        enableBackgroundRemoteNotifications: true,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Pour trouver les soins et les secours les plus proches.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    // Without a key the phones' maps stay grey; without any text in its place they end the app.
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: process.env.MAPS_API_KEY_ANDROID || 'none',
        iosGoogleMapsApiKey: process.env.MAPS_API_KEY_IOS || 'none',
      },
    ],
    // Its Swift packages can't be linked into static frameworks (see the last plugin).
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    './native/withIosStart',
    './native/withLatestIntent',
    './native/withoutExtraction',
    './native/withPortraitTablets',
    './native/withMonitoringRepository',
    [
      'expo-build-properties',
      {
        ios: { useFrameworks: 'static' },
        // The code of a failure is the name of its class, which a release would shorten.
        android: {
          extraProguardRules:
            '-keepnames class * extends expo.modules.kotlin.exception.CodedException',
        },
      },
    ],
  ],
  extra: {
    settings: Object.fromEntries(settingNames.map((name) => [name, process.env[name]])),
  },
};

export default config;
