import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useInject } from '@/core/ioc';
import { IScrollRefStoreTid, type Scrollable } from '@/core/services/scroll-ref-store';

/** For the list of a tab's screen: a second press on the tab scrolls it to the top, unless it is empty. */
export const useScrollRef = <List extends Scrollable>(hasItems: boolean) => {
  const list = useRef<List>(null);
  const { setRef, forgetRef } = useInject(IScrollRefStoreTid);
  useFocusEffect(
    useCallback(() => {
      if (!hasItems || !list.current) return;
      setRef(list);
      // The next screen may have no list, and a press on its tab mustn't scroll this one.
      return () => forgetRef(list);
    }, [hasItems, setRef, forgetRef]),
  );
  return list;
};
