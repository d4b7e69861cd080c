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
 * For a screen of the tabs: whether it is in front, be it under a screen that lies over all tabs. The focused route
 * doesn't tell that: while something lies over the tabs, it is the same for each of their screens.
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
    // One that is closed isn't held any more and still slides out of sight.
    return !!tabs && (getInnermostKey(tabs) === key || !holds(tabs, key));
  });
};
