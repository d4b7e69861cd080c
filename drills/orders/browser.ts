import { createMMKV } from 'react-native-mmkv';
import type { ChangeElsewhere } from '../../src/platform/encrypted-store/types';

type Begin = (lock: object | null) => unknown;

/** Of a tab, for a lock. */
interface Wish {
  name: string;
  clientId: string;
  begin: () => void;
  isHeld?: boolean;
}

/** What the tabs of a page take turns by. */
const createLocks = () => {
  let wishes: Wish[] = [];
  const isTaken = (name: string) => wishes.some((wish) => wish.name === name && wish.isHeld);
  const give = (wish?: Wish) => {
    if (!wish || isTaken(wish.name)) return;
    wish.isHeld = true;
    wish.begin();
  };
  const drop = (isOver: (wish: Wish) => boolean) => {
    const over = wishes.filter(isOver);
    wishes = wishes.filter((wish) => !over.includes(wish));
    for (const { name } of over) give(wishes.find((wish) => wish.name === name));
  };
  const openTab = (clientId: string) => ({
    request: async (name: string, ...rest: [Begin] | [LockOptions, Begin]) => {
      const [options, begin] = rest.length > 1 ? (rest as [LockOptions, Begin]) : [{}, rest[0] as Begin];
      if (options.ifAvailable && isTaken(name)) return begin(null);
      if (options.steal) wishes = wishes.filter((wish) => wish.name !== name || !wish.isHeld);
      const wish: Wish = { name, clientId, begin: () => {} };
      await new Promise<void>((resolve) => {
        wish.begin = resolve;
        wishes = options.steal ? [wish, ...wishes] : [...wishes, wish];
        give(wish);
      });
      try {
        return await begin({});
      } finally {
        drop((other) => other === wish);
      }
    },
    query: async () => ({ held: wishes.filter(({ isHeld }) => isHeld) }),
    close: () => drop((wish) => wish.clientId === clientId),
  });
  return { openTab };
};

/** In milliseconds, until another tab hears of a change. */
const NEWS_TAKES = 5;

/** One store for all tabs. */
const createStore = () => {
  const store = createMMKV();
  const listeners = new Map<(change: ChangeElsewhere) => void, string>();
  const openTab = (id: string) => {
    let isOpen = true;
    const change = (happen: () => void, news: ChangeElsewhere) => {
      if (!isOpen) return;
      happen();
      setTimeout(() => {
        for (const [tell, owner] of listeners) if (owner !== id) tell(news);
      }, NEWS_TAKES);
    };
    const own: typeof store = {
      ...store,
      set: (key, value) => {
        if (store.getString(key) !== value) change(() => store.set(key, value), { key, isRemoved: false });
      },
      remove: (key) => {
        const isThere = store.contains(key);
        if (isThere) change(() => store.remove(key), { key, isRemoved: true });
        return isThere;
      },
      clearAll: () => change(store.clearAll, { isRemoved: true }),
    };
    return {
      getEncryptedStore: () => own,
      watchOtherTabs: (tell: (change: ChangeElsewhere) => void) => {
        listeners.set(tell, id);
        return () => listeners.delete(tell);
      },
      close: () => {
        isOpen = false;
        for (const [tell, owner] of listeners) if (owner === id) listeners.delete(tell);
      },
    };
  };
  return { openTab };
};

/** What a browser gives to the tabs of one page. */
export const createBrowser = () => {
  const store = createStore();
  const locks = createLocks();
  return { openTab: (id: string) => ({ store: store.openTab(id), locks: locks.openTab(id) }) };
};
