/**
 * Adds Gradle lines to the end of the Android project's root build file.
 */
const { withProjectBuildGradle } = require('expo/config-plugins');

const repository = `
// The monitoring library still names a repository that Gradle has dropped: this one took its place.
ext.jcenter = {}
subprojects { buildscript.repositories.mavenCentral() }
`;

/** Lets the monitoring library build for Android. */
module.exports = (config) =>
  withProjectBuildGradle(config, (mod) => {
    const { modResults } = mod;
    // Added once: a file that has them already stays as it is.
    if (!modResults.contents.includes(repository)) modResults.contents += repository;
    return mod;
  });
