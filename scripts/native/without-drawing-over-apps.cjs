const { withAndroidManifest } = require('expo/config-plugins');

const PERMISSION = 'android.permission.SYSTEM_ALERT_WINDOW';

/**
 * Removes the permission to draw over other apps, which only development needs. Debug builds request it in their own
 * manifest.
 */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    manifest['uses-permission'] = manifest['uses-permission'].filter(
      ({ $ }) => $['android:name'] !== PERMISSION,
    );
    return project;
  });
