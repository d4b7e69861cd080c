import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useInject } from '@/core/ioc';
import { IScrollRefStoreTid, type Scrollable } from '@/core/services/scroll-ref-store';

/**
 * Returns a ref for the list of a tab's screen. A second press on the tab scrolls that list to the top, unless it is
 * empty.
 */
export const useScrollRef = <List extends Scrollable>(hasItems: boolean) => {
  const list = useRef<List>(null);
  const { setRef, forgetRef } = useInject(IScrollRefStoreTid);
  useFocusEffect(
    useCallback(() => {
      if (!hasItems || !list.current) return;
      setRef(list);
      // Unregister the list when its screen loses the focus. Otherwise, a press on the tab of a screen without a list
      // would scroll this one.
      return () => forgetRef(list);
    }, [hasItems, setRef, forgetRef]),
  );
  return list;
};
