import { useEffect, useRef, useState } from 'react';
import { formatMilliseconds } from '@/core/dates/format';
import { useInterval } from './useInterval';

interface ClockRecord {
  /** Minutes and seconds: "45:59". */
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
 * @kept The clock of a live match, which moves on by itself between the server's updates: up with the current time,
 * else down with the remaining one. A new record with an unchanged value means a break in play, so the clock stands
 * still until another value comes. Pass the records as stored, not copies made per drawing.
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
