import { AppState } from 'react-native';

export interface Sleep {
  /** When the app was last at work before it, by the device's clock. */
  since: number;
  /** The app wasn't hidden meanwhile, so nothing else tells of its return. */
  wasInSight: boolean;
}

type Listener = (sleep: Sleep) => void;

/** In milliseconds. */
const BEAT = 1000;
/** A busy device is late too, but not by so much. */
const SHORTEST_SLEEP = 5000;

const listeners = new Set<Listener>();
let timer: ReturnType<typeof setInterval> | undefined;
let isHidden = false;
let beatAt = 0;
let wokeAt = 0;

const look = (wasInSight: boolean) => {
  const since = beatAt;
  beatAt = Date.now();
  // A clock that was set anew tells as little of what has passed.
  if (Math.abs(beatAt - since) < SHORTEST_SLEEP) return false;
  wokeAt = beatAt;
  // What was opened last is in sight: its requests are the first to leave.
  for (const listener of [...listeners].reverse()) listener({ since: Math.min(since, wokeAt), wasInSight });
  return true;
};

/**
 * For a press that mustn't land on what has got old: whether the device has slept right up to it. After a sleep a
 * browser may hand over the press before any timer runs.
 */
export const noticeSleep = () => !!timer && !isHidden && look(true);

AppState.addEventListener('change', (state) => {
  const wasHidden = isHidden;
  isHidden = state === 'background';
  if (timer && wasHidden && !isHidden) look(false);
});

/**
 * Calls after each time in which the app couldn't follow anything: timers stand still while the device sleeps, and go on
 * late, as if no time had passed. A hidden app counts as asleep.
 */
export const onWake = (listener: Listener) => {
  listeners.add(listener);
  if (!timer) {
    isHidden = AppState.currentState === 'background';
    beatAt = Date.now();
    timer = setInterval(noticeSleep, BEAT);
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
    wokeAt = 0;
  };
};

/** When the last sleep ended, by the device's clock; 0 before the first. Another one means that it has slept since. */
export const getWokeAt = () => wokeAt;
