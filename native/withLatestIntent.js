const { withMainActivity } = require('expo/config-plugins');

const firstLine = 'class MainActivity : ReactActivity() {\n';

const override = `\
  // When Android has ended the app meanwhile, a tap on a message brings its window back with what first
  // opened it. The message comes before any of the app's code runs: it is asked for later.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/** Lets a tapped message open what it is about on Android, too, when the system had ended the app. */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { modResults } = mod;
    if (!modResults.contents.includes(firstLine))
      throw new Error('No place for it in the activity');
    modResults.contents = modResults.contents.replace(firstLine, firstLine + override);
    return mod;
  });
