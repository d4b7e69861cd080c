const { withMainActivity, withMainApplication } = require('expo/config-plugins');
const replaceIn = require('./replace-in.cjs');

const REACT_HOST = 'import com.facebook.react.ReactHost\n';
const LOADING = '    loadReactNative(this)\n';

const FLAG_IMPORTS = `import com.facebook.react.internal.featureflags.ReactNativeFeatureFlags
import com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults
`;

const FLAG = `    // Without this flag, the app can crash when a text field gets the focus. Delete the call with
    // React Native 0.87, which no longer has the flag. \`override\` would throw here, because React Native has
    // already called it.
    ReactNativeFeatureFlags.dangerouslyForceOverride(
      object : ReactNativeNewArchitectureFeatureFlagsDefaults() {
        override fun fixFindShadowNodeByTagRaceCondition() = true
      }
    )
`;

const BUNDLE = 'import android.os.Bundle\n';
const ACTIVITY = 'class MainActivity : ReactActivity() {\n';

const TOUCHES = `  /**
   * Ignores an error of Android's lists: when one of two fingers leaves a list, the list may look for a finger that it
   * no longer knows. The app has already handled the touch at this point.
   */
  override fun dispatchTouchEvent(event: MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (error: IllegalArgumentException) {
      if (error.message?.contains("pointerIndex") != true) throw error
      true
    }

`;

/** Avoids two crashes of the Android app: one in React Native 0.86, and one in Android's own lists. */
module.exports = (config) => {
  const withFlag = withMainApplication(config, (project) => {
    replaceIn(project, REACT_HOST, REACT_HOST + FLAG_IMPORTS);
    return replaceIn(project, LOADING, LOADING + FLAG);
  });
  return withMainActivity(withFlag, (project) => {
    replaceIn(project, BUNDLE, `${BUNDLE}import android.view.MotionEvent\n`);
    return replaceIn(project, ACTIVITY, ACTIVITY + TOUCHES);
  });
};
