/** What the "Unauthorized" screen shows to guests who open a screen for signed-in users. */
export interface IPrivateScreenParams {
  /** The title and the text of the "Unauthorized" screen, as keys of translated texts. */
  title: string;
  text: string;
  /** The name of the icon on the "Unauthorized" screen. */
  svg: string;
}

interface ScreenAccess {
  private: boolean;
  privateScreenParams?: IPrivateScreenParams;
}

/**
 * Defines which screens are private, so that only signed-in users can open them. Screens that are missing here are
 * public.
 */
export const ScreensNavDict: Record<string, ScreenAccess | undefined> = {
  Boot: { private: false },
  Main: { private: false },
  HomeTab: { private: false },
  SportTab: { private: false },
  BetsTab: { private: false },
  Profile: { private: false },
  AnalyticsTab: { private: false },
  Unauthorized: { private: false },
};
