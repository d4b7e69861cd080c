const { copyFileSync } = require('node:fs');
const { basename, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * Copies the additional iPhone icons into the project again, because expo-alternate-app-icons adds an alpha channel to
 * them, and the App Store refuses such icons. Keep this plugin before expo-alternate-app-icons in the list: the last
 * plugin changes the project first.
 */
module.exports = (config, icons) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const { projectRoot, platformProjectRoot, projectName } = project.modRequest;
      const pictures = join(platformProjectRoot, projectName, 'Images.xcassets');
      for (const { name, ios } of icons) {
        copyFileSync(join(projectRoot, ios), join(pictures, `${name}.appiconset`, basename(ios)));
      }
      return project;
    },
  ]);
