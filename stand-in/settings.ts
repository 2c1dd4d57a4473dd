export const clientId = 'lumo-zazuz-app';
export const clientSecret = 'stand-in-only';
export const realm = 'members';

/** The app's build settings for stand-in servers at an address ("" where they serve the app too). */
export const standInSettings = (address: string) => ({
  HEALTH_API_URL: `${address}/health/`,
  STRAPI_URL: `${address}/content`,
  KEYCLOAK_URL: `${address}/identity`,
  KEYCLOAK_AUTH_URL: `${address}/identity/realms/${realm}/protocol/openid-connect/token`,
  KEYCLOAK_REALM: realm,
  KEYCLOAK_CLIENT_ID: clientId,
  CLIENT_SECRET: clientSecret,
  GEOCODING_API_URL: `${address}/geocoding/`,
  GEOCODING_API_KEY: 'stand-in-only',
  BLOOD_DONATION_URL: `${address}/content/blood-donation`,
  DEVICE_STAND_IN_URL: `${address}/device`,
  DYANATRACE_ENABLED: 'true',
  DYNATRACE_BEACON_URL: `${address}/device/monitoring`,
  DYNATRACE_APPLICATION_ID: 'stand-in',
  ENV: 'stand-in',
});
