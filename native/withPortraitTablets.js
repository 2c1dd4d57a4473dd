const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/**
 * Keeps tablets and unfolded phones to `orientation: 'portrait'`. From Android 16 on they would give
 * the app all of their screen, however they are held, and everything on it would be far too large.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.property = [{ $: { 'android:name': name, 'android:value': 'true' } }];
    return mod;
  });
