const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const replaceIn = require('./replace-in.cjs');

const ANDROID_NAME = 'getMainComponentName(): String = "main"';
const SCENE_SUPPORT = 'ExpoReactNativeFactoryProvider {\n';

/**
 * Makes both native projects start the component that the app registers under this name. The name for iPhones needs the
 * scene support of expo-build-properties.
 */
module.exports = (config, name) => {
  const android = withMainActivity(config, (project) =>
    replaceIn(project, ANDROID_NAME, ANDROID_NAME.replace('main', name)),
  );
  return withAppDelegate(android, (project) =>
    replaceIn(
      project,
      SCENE_SUPPORT,
      `${SCENE_SUPPORT}  var reactNativeFactoryModuleName: String { "${name}" }\n\n`,
    ),
  );
};
