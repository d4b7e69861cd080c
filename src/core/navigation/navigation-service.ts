import type { Route } from '@react-navigation/native';
import { makeAutoObservable, observableRef } from 'mobx';
import { type AppMetricaService, EAPP_METRICA_EVENTS } from '@/core/analytics';
import { createToken } from '@/core/ioc';
import type { ReduxService } from '@/core/store/redux-service';
import { EAuthType } from './authorization';
import { countStepsBack, type NavigationContainerHandle, openScreen } from './container';
import { type IPrivateScreenParams, ScreensNavDict } from './screen-access';
import { CommonScreenName, EVENT_ROUTES } from './screen-names';
import type { HostScreenName, ParamsOf, ScreenName } from './screen-params';
import { isUserSignedInSlot } from './user-slot';

/** Opens screens by their names. Screens for signed-in users lead guests to the log-in first. */
export class NavigationService {
  currentRoute?: Route<string> = undefined;
  /** The texts and icon of the "Unauthorized" screen. */
  paramsOfPrivate?: IPrivateScreenParams = undefined;

  #handle?: NavigationContainerHandle;
  #screenAfterLogIn?: string;
  readonly #redux: ReduxService;
  readonly #analytics: AppMetricaService;

  constructor(redux: ReduxService, analytics: AppMetricaService) {
    this.#redux = redux;
    this.#analytics = analytics;
    makeAutoObservable(
      this,
      {
        currentRoute: observableRef,
        paramsOfPrivate: observableRef,
        container: false,
        canGoBack: false,
        stepsBack: false,
        params: false,
      },
      { autoBind: true },
    );
  }

  get isEventRoute() {
    return !!this.currentRoute && EVENT_ROUTES.includes(this.currentRoute.name);
  }

  /**
   * The object that opens screens. Undefined until the first screen is mounted, because navigation isn't possible
   * before that.
   */
  get container() {
    return this.#handle?.isReady() ? this.#handle : undefined;
  }

  get canGoBack() {
    return !!this.container?.canGoBack();
  }

  /**
   * How often the user can go back, at most. The real number may be lower, because this one counts the open screens of
   * all tabs.
   */
  get stepsBack() {
    return countStepsBack(this.container?.getRootState());
  }

  /** The parameters of the current screen. If they change, the components that read them here aren't rendered again. */
  get params(): Record<string, unknown> {
    return { ...this.container?.getCurrentRoute()?.params };
  }

  init(handle: NavigationContainerHandle) {
    this.#handle = handle;
    this.emitNavigationStateChange();
  }

  emitNavigationStateChange() {
    this.currentRoute = this.container?.getCurrentRoute();
  }

  navigate<Name extends ScreenName>(screen: Name, ...[params, loginNavigateType]: ParamsOf<Name>) {
    const access = ScreensNavDict[screen];
    if (!access?.private || isUserSignedInSlot.content(this.#redux.select())) {
      void this.#analytics.reportEvent(EAPP_METRICA_EVENTS.NAVIGATION, { screen });
      this.open(screen, params);
      return;
    }
    this.#screenAfterLogIn = screen;
    if (access.privateScreenParams) {
      this.paramsOfPrivate = access.privateScreenParams;
      this.open(CommonScreenName.Unauthorized, access.privateScreenParams);
    } else {
      this.open(CommonScreenName.Authorization, { type: EAuthType.LOGIN, loginNavigateType });
    }
  }

  /**
   * Opens a screen whose name ends with an id, such as the tab of a certain sport. If the screen that contains this tab
   * may not be open yet, pass its name as `host`.
   */
  navigateDynamicRoutes(prefix: string, id: string | number, params?: object, host?: HostScreenName) {
    const screen = `${prefix}${id}`;
    if (host) this.open(host, { screen, params });
    else this.open(screen, params);
  }

  /** Opens the screen for which the user had to log in. */
  navigateSuccessAuth() {
    if (this.#screenAfterLogIn) this.open(this.#screenAfterLogIn);
  }

  /** Closes all open screens and opens those in `state.routes`. */
  reset(state: { index: number; routes: { name: string; params?: object }[] }) {
    this.container?.resetRoot(state);
  }

  goBack() {
    if (this.canGoBack) this.container?.goBack();
  }

  private open(screen: string, params?: object) {
    if (this.container) openScreen(this.container, screen, params);
  }
}

export const INavigationServiceTid = createToken<NavigationService>('INavigationService');
