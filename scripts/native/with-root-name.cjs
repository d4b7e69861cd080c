const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const rename = (from, to) => (project) => {
  const { contents } = project.modResults;
  if (!contents.includes(from)) throw new Error(`The native project no longer says ${from}`);
  project.modResults.contents = contents.replace(from, to);
  return project;
};

/** Makes both native projects start the component that the app registers under this name. */
module.exports = (config, name) =>
  withAppDelegate(
    withMainActivity(
      config,
      rename('getMainComponentName(): String = "main"', `getMainComponentName(): String = "${name}"`),
    ),
    rename('withModuleName: "main"', `withModuleName: "${name}"`),
  );
