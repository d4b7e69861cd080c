const { AndroidConfig, withAndroidStyles, withMainApplication } = require('expo/config-plugins');
const replaceIn = require('./replace-in.cjs');

const REACT_HOST = 'import com.facebook.react.ReactHost\n';
const START = '    super.onCreate()\n';

const IMPORTS = `import com.facebook.react.common.assets.ReactFontManager
import android.graphics.Typeface
`;

const FONT = `    // Register the system's standard font under a name, which src/platform/text/ uses. Without a name,
    // React Native measures texts in this font, but Android draws them in the font or bold weight that
    // the user has chosen. The end of a text may then be cut off.
    ReactFontManager.getInstance().addCustomFont("system", Typeface.DEFAULT)
`;

const THEME = [
  // Since version 15, Android breaks lines by the visible width of the letters. React Native measures without this
  // rule, so that some texts would lose their last letter or word.
  { name: 'android:useBoundsForWidth', targetApi: '35' },
  // Some phones force their dark mode upon apps, which would recolour the app's own themes.
  { name: 'android:forceDarkAllowed', targetApi: '29' },
];

/** Makes Android draw texts as wide as React Native has measured them, and the app in its own colours. */
module.exports = (config) => {
  const withFont = withMainApplication(config, (project) => {
    replaceIn(project, REACT_HOST, REACT_HOST + IMPORTS);
    return replaceIn(project, START, START + FONT);
  });
  return withAndroidStyles(withFont, (project) => {
    for (const item of THEME) {
      AndroidConfig.Styles.assignStylesValue(project.modResults, {
        ...item,
        add: true,
        value: 'false',
        parent: AndroidConfig.Styles.getAppThemeGroup(),
      });
    }
    return project;
  });
};
