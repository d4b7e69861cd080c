import { useRoute } from '@react-navigation/native';
import { useCallback, useSyncExternalStore } from 'react';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';

interface Screen {
  key?: string;
  state?: { index?: number; routes: readonly Screen[] };
}

const getInnermostKey = ({ key, state }: Screen): string | undefined => {
  const front = state?.routes.at(state.index ?? -1);
  return front ? getInnermostKey(front) : key;
};

const holds = (screen: Screen, key: string): boolean =>
  screen.key === key || !!screen.state?.routes.some((inner) => holds(inner, key));

/**
 * Returns whether a screen is the visible one of its tab, even if a modal screen covers the tabs. The focused route
 * can't be used for this, because it is then the modal screen.
 */
export const useIsFocusedOrModal = () => {
  const { key } = useRoute();
  const { container } = useInject(INavigationServiceTid);
  const subscribe = useCallback(
    (onChange: () => void) => container?.addListener('state', onChange) ?? (() => {}),
    [container],
  );
  return useSyncExternalStore(subscribe, () => {
    const tabs = container?.getRootState()?.routes.find(({ name }) => name === CommonScreenName.Main);
    // A closed screen no longer belongs to the tabs, but is still visible during its closing animation.
    return !!tabs && (getInnermostKey(tabs) === key || !holds(tabs, key));
  });
};
