import type { ELoginNavigationTypes } from './authorization';
import type {
  BottomMenuTabsScreenName,
  CommonScreenName,
  HomeNavigatorScreenName,
  SportTabScreenName,
} from './screen-names';

/** They hold others, to which the way may go on. */
export type HostScreenName = BottomMenuTabsScreenName | 'SportLive' | 'SportLine' | 'SportFavorite';

interface WayInside {
  screen?: string;
  params?: object;
}

/**
 * What a screen is told by whoever leads there. Each that is told something adds its own row beside itself:
 *
 *     declare module '@/core/navigation/screen-params' {
 *       interface ScreenParams { Promotion: { id: string } }
 *     }
 */
export interface ScreenParams extends Record<HostScreenName, WayInside> {}

export type ScreenName =
  CommonScreenName | BottomMenuTabsScreenName | HomeNavigatorScreenName | SportTabScreenName;

type Told<Params> =
  Partial<Params> extends Params ? [params?: Params, ...SignIn] : [params: Params, ...SignIn];

/** Where a guest goes on after he has signed in for the screen. */
type SignIn = [loginNavigateType?: ELoginNavigationTypes];

/** A screen that needs something can't be opened without it. */
export type ParamsOf<Name extends ScreenName> = Name extends keyof ScreenParams
  ? Told<ScreenParams[Name]>
  : [params?: undefined, ...SignIn];
