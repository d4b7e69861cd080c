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

/** How often one can go back from here, at most. */
export const countStepsBack = (root: Navigator | undefined) =>
  getAll(root).reduce((steps, navigator) => steps + countStepsOf(navigator), 0);

/** The mounted navigator that has the screen: the innermost around the focused one, else any other. */
const findNavigator = (root: Navigator | undefined, screen: string) =>
  [...getFocusPath(root), ...getAll(root)].find(({ routeNames }) => routeNames?.includes(screen));

/**
 * Returns to the screen if its navigator still holds it, else adds it. The container by itself would look
 * only around the focused screen, and pile up copies.
 */
export const openScreen = (container: NavigationContainerHandle, screen: string, params?: object) =>
  container.dispatch({
    ...CommonActions.navigate(screen, params && 'screen' in params ? { ...params, pop: true } : params, {
      pop: true,
    }),
    target: findNavigator(container.getRootState(), screen)?.key,
  });
