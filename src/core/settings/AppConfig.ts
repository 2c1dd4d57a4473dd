import Constants from 'expo-constants';

/** What the build was given, by environment key (see `.env.example`). */
const given: Record<string, string | undefined> = Constants.expoConfig?.extra?.settings ?? {};

/** Build-time settings. A key that the build was not given is absent, never defaulted. */
export const AppConfig = {
  health_baseUrl: given.HEALTH_API_URL,
  strapiUrl: given.STRAPI_URL,
  keycloakAuthUrl: given.KEYCLOAK_AUTH_URL,
  keycloak_config: {
    url: given.KEYCLOAK_URL,
    realm: given.KEYCLOAK_REALM,
    client_id: given.KEYCLOAK_CLIENT_ID,
    client_secret: given.CLIENT_SECRET,
    redirect_uri: given.KEYCLOAK_REDIRECT_URI,
    appsite_uri: given.KEYCLOAK_APPSITE_URI,
    kc_idp_hint: given.KEYCLOAK_KC_IDP_HINT,
  },
  app_username: given.APP_USERNAME,
  app_password: given.APP_PASSWORD,
  gatewayUrl: given.GATEWAY_URL,
  is_production: given.IS_PRODUCTION,
  dynatraceEnabled: given.DYANATRACE_ENABLED,
  dynatraceUrl: given.DYNATRACE_BEACON_URL,
  dynatraceApplicationId: given.DYNATRACE_APPLICATION_ID,
  environnment: given.ENV,
  geocodingUrl: given.GEOCODING_API_URL,
  geocodingApiKey: given.GEOCODING_API_KEY,
  bloodDonationUrl: given.BLOOD_DONATION_URL,
};

/** Analytics and the start-up gates work in production builds only. */
export const isProduction = () => AppConfig.is_production === 'true';
