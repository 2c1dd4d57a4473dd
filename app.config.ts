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
  'DEVICE_STAND_IN_URL',
];

const config: ExpoConfig = {
  name: 'Lumo Zazuz',
  slug: 'lumo-zazuz',
  version: '1.0.0',
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  web: { bundler: 'metro', output: 'single' },
  extra: {
    settings: Object.fromEntries(settingNames.map((name) => [name, process.env[name]])),
  },
};

export default config;
