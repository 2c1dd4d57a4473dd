const { writeFileSync } = require('node:fs');
const { IOSConfig, withDangerousMod } = require('expo/config-plugins');

const firstLine = '    let delegate = ReactNativeDelegate()\n';

const start = `\
    // Health documents that were downloaded stay on this phone.
    var documents = URL.documentsDirectory
    var withoutBackup = URLResourceValues()
    withoutBackup.isExcludedFromBackup = true
    try? documents.setResourceValues(withoutBackup)
    // Requests can't keep iPhones from storing their answers, which hold health data.
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)
    FirebaseApp.configure()
`;

/**
 * What the iOS app does first when it is launched. Firebase's own plugin does not find the place in
 * this release's app delegate; it leaves one alone that has the call, so this one has to run before
 * it: plugins further down in `app.config.ts` run first.
 */
module.exports = (config) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const { path, contents } = IOSConfig.Paths.getAppDelegate(mod.modRequest.projectRoot);
      if (!contents.includes(firstLine)) throw new Error('No place for them in the app delegate');
      writeFileSync(path, contents.replace(firstLine, start + firstLine));
      return mod;
    },
  ]);
