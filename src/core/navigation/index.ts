export { EAuthType, EBackBehavior, ELoginNavigationTypes, ELoginQueryKeys } from './authorization';
export { isScreenAvailable } from './available-screens';
export type { NavigationContainerHandle } from './container';
export { mapScreenPropsToProps } from './map-screen-props-to-props';
export { INavigationServiceTid, NavigationService } from './navigation-service';
export { type IPrivateScreenParams, ScreensNavDict } from './screen-access';
export {
  BottomMenuTabsScreenName,
  CommonScreenName,
  EVENT_ROUTES,
  HomeNavigatorScreenName,
  SPORT_NAVIGATOR_CONST,
  SportTabScreenName,
} from './screen-names';
export type { HostScreenName, ScreenName } from './screen-params';
export { isUserSignedInSlot } from './user-slot';
