import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useInject } from '@/core/ioc';
import { IScrollRefStoreTid, type Scrollable } from '@/core/services/scroll-ref-store';

/** For the list of a tab's screen: a second press on the tab scrolls it to the top, unless it is empty. */
export const useScrollRef = <List extends Scrollable>(hasItems: boolean) => {
  const list = useRef<List>(null);
  const { setRef } = useInject(IScrollRefStoreTid);
  useFocusEffect(
    useCallback(() => {
      if (hasItems && list.current) setRef(list);
    }, [hasItems, setRef]),
  );
  return list;
};
