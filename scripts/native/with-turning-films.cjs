const { withAppDelegate } = require('expo/config-plugins');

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
    const { contents } = project.modResults;
    const linking = '  // Linking API\n';
    for (const snippet of [PLACE, linking])
      if (!contents.includes(snippet)) throw new Error(`The native project no longer says ${snippet.trim()}`);
    project.modResults.contents =
      contents.replace(linking, `${MASK}${linking}`).replace(PLACE, ROOT) + UPRIGHT;
    return project;
  });
