const { writeFileSync } = require('node:fs');
const { IOSConfig, withDangerousMod } = require('expo/config-plugins');

const firstLine = '    let delegate = ReactNativeDelegate()\n';

/** Adds lines of Swift that run when the iOS app is launched, before anything else. */
module.exports = (config, lines) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const { path, contents } = IOSConfig.Paths.getAppDelegate(mod.modRequest.projectRoot);
      if (!contents.includes(firstLine)) throw new Error('The app delegate has changed its start');
      const code = lines.map((line) => `    ${line}\n`).join('');
      writeFileSync(path, contents.replace(firstLine, code + firstLine));
      return mod;
    },
  ]);
