const { withAppDelegate } = require('expo/config-plugins');
const replaceIn = require('./replace-in.cjs');

const LINKING = '  // Linking API\n';
const PLACE = '  // Extension point for config-plugins\n';

const ROOT = `  override func createRootViewController() -> UIViewController {
    return UprightViewController()
  }
`;

const MASK = `  public override func application(
    _ application: UIApplication,
    supportedInterfaceOrientationsFor window: UIWindow?
  ) -> UIInterfaceOrientationMask {
    return .allButUpsideDown
  }

`;

const UPRIGHT = `
/// Keeps the app upright. Videos in full screen may still turn with the phone.
class UprightViewController: UIViewController {
  override var supportedInterfaceOrientations: UIInterfaceOrientationMask {
    return .portrait
  }
}
`;

/**
 * Lets full-screen videos turn with an iPhone. iOS requires that the whole app may turn, so allow that and keep the
 * app's own screens upright. The list of orientations in the project stays as it is, because it also applies to the
 * splash screen.
 */
module.exports = (config) =>
  withAppDelegate(config, (project) => {
    replaceIn(project, LINKING, MASK + LINKING);
    replaceIn(project, PLACE, ROOT);
    project.modResults.contents += UPRIGHT;
    return project;
  });
