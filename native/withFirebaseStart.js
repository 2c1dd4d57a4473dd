const atIosStart = require('./atIosStart');

/**
 * Starts Firebase when the iOS app is launched. Firebase's own plugin does not find the place in
 * this release's app delegate; it leaves one alone that has the call, so this one has to run before
 * it: plugins further down in `app.config.ts` run first.
 */
module.exports = (config) => atIosStart(config, ['FirebaseApp.configure()']);
