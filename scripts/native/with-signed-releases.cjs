const { withAppBuildGradle } = require('expo/config-plugins');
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

// Without this check, Gradle would build a package without a signature, which phones refuse.
const CHECK = `
gradle.taskGraph.whenReady { graph ->
    if ([':app:packageRelease', ':app:packageReleaseBundle'].any { graph.hasTask(it) }) {
        def missing = ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS'].findAll { !System.getenv(it) }
        if (missing) throw new GradleException("Set \${missing.join(', ')} to sign the release. See docs/releases.md.")
    }
}
`;

/**
 * Signs Android releases with the key that environment variables name. The template signs them with a public key, so
 * that anybody could make an update for them.
 */
module.exports = (config) =>
  withAppBuildGradle(config, (project) => {
    replaceIn(project, CONFIGURATIONS, CONFIGURATIONS + RELEASE_KEY);
    replaceIn(project, TEMPLATE_KEY, '            signingConfig signingConfigs.release\n');
    project.modResults.contents += CHECK;
    return project;
  });
