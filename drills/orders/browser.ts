import { createMMKV } from 'react-native-mmkv';
import type { ChangeElsewhere } from '../../src/platform/encrypted-store/types';

type LockCallback = (lock: object | null) => unknown;

/** A tab's request for a lock. The simulated browser stores it until the tab releases the lock. */
interface LockRequest {
  name: string;
  clientId: string;
  grant: () => void;
  isHeld?: boolean;
}

/** Simulates `navigator.locks` for several tabs. */
const createLocks = () => {
  let requests: LockRequest[] = [];
  const isTaken = (name: string) => requests.some((request) => request.name === name && request.isHeld);
  const grant = (request?: LockRequest) => {
    if (!request || isTaken(request.name)) return;
    request.isHeld = true;
    request.grant();
  };
  const release = (isReleased: (request: LockRequest) => boolean) => {
    const released = requests.filter(isReleased);
    requests = requests.filter((request) => !released.includes(request));
    for (const { name } of released) grant(requests.find((request) => request.name === name));
  };
  const openTab = (clientId: string) => ({
    request: async (name: string, ...rest: [LockCallback] | [LockOptions, LockCallback]) => {
      const [options, callback] =
        rest.length > 1 ? (rest as [LockOptions, LockCallback]) : [{}, rest[0] as LockCallback];
      if (options.ifAvailable && isTaken(name)) return callback(null);
      if (options.steal) requests = requests.filter((request) => request.name !== name || !request.isHeld);
      const request: LockRequest = { name, clientId, grant: () => {} };
      await new Promise<void>((resolve) => {
        request.grant = resolve;
        requests = options.steal ? [request, ...requests] : [...requests, request];
        grant(request);
      });
      try {
        return await callback({});
      } finally {
        release((other) => other === request);
      }
    },
    query: async () => ({ held: requests.filter(({ isHeld }) => isHeld) }),
    close: () => release((request) => request.clientId === clientId),
  });
  return { openTab };
};

/** Other tabs are notified of a change in storage after this time. */
const NOTIFICATION_DELAY_MS = 5;

/** Simulates storage that all tabs share. */
const createStore = () => {
  const store = createMMKV();
  const listeners = new Map<(change: ChangeElsewhere) => void, string>();
  const openTab = (id: string) => {
    let isOpen = true;
    const apply = (update: () => void, change: ChangeElsewhere) => {
      if (!isOpen) return;
      update();
      setTimeout(() => {
        for (const [listener, tab] of listeners) if (tab !== id) listener(change);
      }, NOTIFICATION_DELAY_MS);
    };
    const storeOfTab: typeof store = {
      ...store,
      set: (key, value) => {
        if (store.getString(key) !== value) apply(() => store.set(key, value), { key, isRemoved: false });
      },
      remove: (key) => {
        const exists = store.contains(key);
        if (exists) apply(() => store.remove(key), { key, isRemoved: true });
        return exists;
      },
      clearAll: () => apply(store.clearAll, { isRemoved: true }),
    };
    return {
      getEncryptedStore: () => storeOfTab,
      watchOtherTabs: (listener: (change: ChangeElsewhere) => void) => {
        listeners.set(listener, id);
        return () => listeners.delete(listener);
      },
      close: () => {
        isOpen = false;
        for (const [listener, tab] of listeners) if (tab === id) listeners.delete(listener);
      },
    };
  };
  return { openTab };
};

/** Simulates a browser whose tabs share their storage and locks. */
export const createBrowser = () => {
  const store = createStore();
  const locks = createLocks();
  return { openTab: (id: string) => ({ store: store.openTab(id), locks: locks.openTab(id) }) };
};
