import { AppState } from 'react-native';

export interface AppReturn {
  /**
   * `background`: the user left the app for some seconds. Timers may have stopped meanwhile.
   * `sleep`: the device slept while the app was visible. All timers stopped meanwhile.
   * `offline`: the device had no connection.
   */
  cause: 'background' | 'sleep' | 'offline';
  /** When the app last worked as usual, by the device's clock. */
  since: number;
}

type Listener = (appReturn: AppReturn) => void;

const HEARTBEAT_MS = 1000;
/** A busy device delays timers too, but not by this much. */
const SHORTEST_ABSENCE_MS = 5000;

const listeners = new Set<Listener>();
let timer: ReturnType<typeof setInterval> | undefined;
let isAway = false;
let lastHeartbeatAt = 0;
let returnedAt = 0;

/** Notifies all listeners. For absences that this module can't notice itself. */
export const reportReturn = (appReturn: AppReturn) => {
  returnedAt = Date.now();
  // The visible page was opened last, so let it send its requests first.
  for (const listener of [...listeners].reverse()) listener(appReturn);
};

const checkHeartbeat = (cause: AppReturn['cause']) => {
  const since = lastHeartbeatAt;
  lastHeartbeatAt = Date.now();
  // A changed clock counts too, because nobody knows how much time has really passed.
  if (Math.abs(lastHeartbeatAt - since) < SHORTEST_ABSENCE_MS) return false;
  reportReturn({ cause, since: Math.min(since, lastHeartbeatAt) });
  return true;
};

/**
 * Returns whether the device has slept until this moment. After a sleep, browsers may deliver a press before any timer
 * runs, and such a press must not count for outdated odds.
 */
export const noticeSleep = () => !!timer && !isAway && checkHeartbeat('sleep');

AppState.addEventListener('change', (state) => {
  const wasAway = isAway;
  isAway = state !== 'active';
  if (timer && wasAway && !isAway) checkHeartbeat('background');
});

/** Calls the listener each time the app works again after an absence. Returns a function that removes the listener. */
export const onReturn = (listener: Listener) => {
  listeners.add(listener);
  if (!timer) {
    isAway = AppState.currentState === 'background';
    lastHeartbeatAt = Date.now();
    timer = setInterval(noticeSleep, HEARTBEAT_MS);
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
    returnedAt = 0;
  };
};

/** Returns when the last absence ended, by the device's clock, or 0 if there was none. */
export const getReturnedAt = () => returnedAt;
