import {
  CommonActions,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

export type NavigationContainerHandle = NavigationContainerRefWithCurrent<ParamListBase>;

type Navigator = NavigationState | PartialState<NavigationState>;

const getFocusPath = (navigator?: Navigator): Navigator[] =>
  navigator
    ? [...getFocusPath(navigator.routes[navigator.index ?? navigator.routes.length - 1]?.state), navigator]
    : [];

const getAll = (navigator?: Navigator): Navigator[] =>
  navigator ? [navigator, ...navigator.routes.flatMap(({ state }) => getAll(state))] : [];

const countStepsOf = ({ type, index = 0, history = [] }: Navigator) =>
  type === 'tab' ? Math.max(history.length - 1, 0) : index;

/** Returns the maximum number of times the user can go back. */
export const countStepsBack = (root: Navigator | undefined) =>
  getAll(root).reduce((steps, navigator) => steps + countStepsOf(navigator), 0);

/**
 * Returns the navigator, such as a tab bar, that contains the screen. Searches the navigators around the current screen
 * first, starting with the innermost.
 */
const findNavigator = (root: Navigator | undefined, screen: string) =>
  [...getFocusPath(root), ...getAll(root)].find(({ routeNames }) => routeNames?.includes(screen));

/**
 * Returns to the screen if it is already open, otherwise opens it. By default, the navigation library would open the
 * same screen a second time, and wouldn't find screens in other tabs.
 */
export const openScreen = (container: NavigationContainerHandle, screen: string, params?: object) =>
  container.dispatch({
    ...CommonActions.navigate(screen, params && 'screen' in params ? { ...params, pop: true } : params, {
      pop: true,
    }),
    target: findNavigator(container.getRootState(), screen)?.key,
  });
