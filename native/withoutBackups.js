/**
 * Keeps the app's data out of backups and moves to another phone. On Android it writes a file of
 * rules and names it in the manifest; on iOS it adds Swift at launch that marks the documents
 * folder as excluded.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');
const atIosStart = require('./atIosStart');

const domains = ['root', 'file', 'database', 'sharedpref', 'external'];
/**
 * One `exclude` for each domain, with `.` for its whole folder; the same list serves backups and
 * transfers.
 */
const everything = domains.map((domain) => `<exclude domain="${domain}" path="." />`).join('');

const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>${everything}</cloud-backup>
  <device-transfer>${everything}</device-transfer>
</data-extraction-rules>
`;

/** `allowBackup: false` does not stop a move from one Android phone to another: these rules do. */
function withExtractionRules(config) {
  const withRules = withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'data_extraction_rules.xml'), rules);
      return mod;
    },
  ]);
  return withAndroidManifest(withRules, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    // Has to match the file written above, without `.xml`, or the resource isn't found when
    // Android is built.
    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    return mod;
  });
}

/** Keeps the member's health documents on his phone. */
module.exports = (config) =>
  atIosStart(withExtractionRules(config), [
    'var documents = URL.documentsDirectory',
    'var withoutBackup = URLResourceValues()',
    'withoutBackup.isExcludedFromBackup = true',
    'try? documents.setResourceValues(withoutBackup)',
  ]);
