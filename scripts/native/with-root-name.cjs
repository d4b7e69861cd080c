const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const insert = (project, place, change) => {
  const { contents } = project.modResults;
  if (!contents.includes(place)) throw new Error(`The native project no longer says ${place}`);
  project.modResults.contents = contents.replace(place, change);
  return project;
};

/**
 * Makes both native projects start the component that the app registers under this name. List this plugin before
 * expo-build-properties. Plugins change a file in reverse order, and this one needs the scene support of the other.
 */
module.exports = (config, name) => {
  const place = 'getMainComponentName(): String = "main"';
  const provider = 'ExpoReactNativeFactoryProvider {\n';
  const android = withMainActivity(config, (project) => insert(project, place, place.replace('main', name)));
  return withAppDelegate(android, (project) =>
    insert(project, provider, `${provider}  var reactNativeFactoryModuleName: String { "${name}" }\n\n`),
  );
};
