const { withAndroidManifest } = require('expo/config-plugins');

const PERMISSION = 'android.permission.SYSTEM_ALERT_WINDOW';

/** Only development draws over other apps. Debug builds have a manifest of their own, which asks for it. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    manifest['uses-permission'] = manifest['uses-permission'].filter(
      ({ $ }) => $['android:name'] !== PERMISSION,
    );
    return project;
  });
