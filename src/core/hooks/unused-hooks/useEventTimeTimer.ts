import { useEffect, useRef, useState } from 'react';
import { formatMilliseconds } from '@/core/dates/format';
import { useInterval } from '../useInterval';

interface ClockRecord {
  /** The minutes and seconds on the clock of a match, such as "45:59". */
  value: string;
}

type EventClocks =
  | { currentTime: ClockRecord; remainingTime?: ClockRecord }
  | { currentTime?: undefined; remainingTime: ClockRecord };

function moveClock(clockText: string, change: 1 | -1): string {
  const [minutes = 0, seconds = 0] = clockText.split(':').map(Number);
  return formatMilliseconds(Math.max(0, minutes * 60 + seconds + change) * 1000);
}

/**
 * @kept Not used by this app, but by other apps that share this code and show the clock of a live match. The clock runs
 * between the server's updates: up from the current time, or down from the remaining time. It stops if an update
 * repeats the last value, because play is interrupted then. Pass the objects from the store, not copies, because a new
 * object counts as an update.
 */
export function useEventTimeTimer({ currentTime, remainingTime }: EventClocks) {
  const { value } = currentTime ?? remainingTime;
  const [timerTime, setTimerTime] = useState(value);
  const [isRunning, setIsRunning] = useState(true);
  const lastUpdate = useRef({ currentTime, remainingTime, value });

  useEffect(() => {
    const last = lastUpdate.current;
    if (last.currentTime === currentTime && last.remainingTime === remainingTime) return;
    lastUpdate.current = { currentTime, remainingTime, value };
    setTimerTime(value);
    setIsRunning(value !== last.value);
  }, [currentTime, remainingTime, value]);

  const step = () => {
    if (!currentTime && timerTime === '00:00') setIsRunning(false);
    else setTimerTime((shown) => moveClock(shown, currentTime ? 1 : -1));
  };
  useInterval(step, isRunning ? 1000 : null, true);

  return { timerTime };
}
