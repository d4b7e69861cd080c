const { appendFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAppBuildGradle, withDangerousMod } = require('expo/config-plugins');
const replaceIn = require('./replace-in.cjs');

const CONFIGURATIONS = '    signingConfigs {\n';
const TEMPLATE_KEY = `            // Caution! In production, you need to generate your own keystore file.
            // see https://reactnative.dev/docs/signed-apk-android.
            signingConfig signingConfigs.debug
`;

const RELEASE_KEY = `        release {
            def keystore = System.getenv('ANDROID_KEYSTORE')
            storeFile = keystore ? file(keystore) : null
            storePassword = System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias = System.getenv('ANDROID_KEY_ALIAS')
            keyPassword = System.getenv('ANDROID_KEY_PASSWORD') ?: storePassword
        }
`;

// Without the first check, Gradle would build a package without a signature, which phones refuse.
const ANDROID_CHECKS = `
gradle.taskGraph.whenReady { graph ->
    if ([':app:packageRelease', ':app:packageReleaseBundle'].any { graph.hasTask(it) }) {
        def missing = ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS'].findAll { !System.getenv(it) }
        if (missing) throw new GradleException("Set \${missing.join(', ')} to sign the release. See docs/releases.md.")
        graph.allTasks.find { it.name == 'createExpoConfig' }.environment('RELEASE_FOR', 'phones')
    }
}
`;

// Xcode runs this file before each script that reads app.config.ts.
const IPHONE_CHECK = `
case "$CONFIGURATION" in '' | *Debug*) ;; *) export RELEASE_FOR=phones ;; esac
`;

/**
 * Signs Android releases with the key that environment variables name. The template signs them with a public key, so
 * that anybody could make an update for them. On both systems, RELEASE_FOR lets app.config.ts refuse a release without
 * the addresses of its servers.
 */
module.exports = (config) => {
  const android = withAppBuildGradle(config, (project) => {
    replaceIn(project, CONFIGURATIONS, CONFIGURATIONS + RELEASE_KEY);
    replaceIn(project, TEMPLATE_KEY, '            signingConfig signingConfigs.release\n');
    project.modResults.contents += ANDROID_CHECKS;
    return project;
  });
  return withDangerousMod(android, [
    'ios',
    (project) => {
      appendFileSync(join(project.modRequest.platformProjectRoot, '.xcode.env'), IPHONE_CHECK);
      return project;
    },
  ]);
};
