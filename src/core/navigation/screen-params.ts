import type { ELoginNavigationTypes } from './authorization';
import type {
  BottomMenuTabsScreenName,
  CommonScreenName,
  HomeNavigatorScreenName,
  SportTabScreenName,
} from './screen-names';

/** Screens that contain other screens. Their parameters can name the inner screen to open. */
export type HostScreenName = BottomMenuTabsScreenName | 'SportLive' | 'SportLine' | 'SportFavorite';

interface InnerScreen {
  screen?: string;
  params?: object;
}

/**
 * The parameters of each screen. A screen with parameters adds its own entry in its file:
 *
 *     declare module '@/core/navigation/screen-params' {
 *       interface ScreenParams { Promotion: { id: string } }
 *     }
 */
export interface ScreenParams extends Record<HostScreenName, InnerScreen> {}

export type ScreenName =
  CommonScreenName | BottomMenuTabsScreenName | HomeNavigatorScreenName | SportTabScreenName;

type ArgumentsFor<Params> =
  Partial<Params> extends Params ? [params?: Params, ...LogInArgument] : [params: Params, ...LogInArgument];

/**
 * What happens after the log-in, if a guest has to log in first: "Next" opens the requested screen, and "Back" returns
 * to the current one.
 */
type LogInArgument = [loginNavigateType?: ELoginNavigationTypes];

/**
 * The arguments that `navigate` takes after the screen's name. Parameters are optional only if the screen needs none.
 */
export type ParamsOf<Name extends ScreenName> = Name extends keyof ScreenParams
  ? ArgumentsFor<ScreenParams[Name]>
  : [params?: undefined, ...LogInArgument];
