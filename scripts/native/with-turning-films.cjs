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
/// What is presented over it in full screen, as a film, may turn with the phone.
class UprightViewController: UIViewController {
  override var supportedInterfaceOrientations: UIInterfaceOrientationMask {
    return .portrait
  }
}
`;

/**
 * iPhones turn what is in full screen only where the whole app may turn. So it may, and its own root stands upright.
 * Nothing of it is in the list of orientations, by which the system begins: the boot screen would lie on its side.
 */
module.exports = (config) =>
  withAppDelegate(config, (project) => {
    const { contents } = project.modResults;
    const linking = '  // Linking API\n';
    for (const place of [PLACE, linking])
      if (!contents.includes(place)) throw new Error(`The native project no longer says ${place.trim()}`);
    project.modResults.contents =
      contents.replace(linking, `${MASK}${linking}`).replace(PLACE, ROOT) + UPRIGHT;
    return project;
  });
