/** What the "Unauthorized" screen tells of a screen that needs a signed-in user. */
export interface IPrivateScreenParams {
  /** Text keys. */
  title: string;
  text: string;
  /** An icon's name. */
  svg: string;
}

interface ScreenAccess {
  private: boolean;
  privateScreenParams?: IPrivateScreenParams;
}

/** Screens without a row are public. */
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
