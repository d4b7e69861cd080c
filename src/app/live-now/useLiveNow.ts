import { useEffect, useState } from 'react';
import { buildConfig } from '@/platform/build-config';

export interface Match {
  id: number;
  competitors: { id: number; name: string }[];
  tournament: { name: string };
  statistics: { code: string; value: string }[];
  probabilities: {
    markets: { marketId: number; probabilities: { outcomeTypeId: number; odd: number }[] }[];
  } | null;
}

export interface LiveNow {
  /** Live matches of all sports; nothing until the first answer. */
  count?: number;
  match?: Match;
  /** Whether the last question was answered. */
  connected: boolean;
}

const POLL_INTERVAL = 2000;
const ANSWER_LIMIT = 10_000;

async function getItems<Item>(path: string): Promise<Item[]> {
  const abandon = new AbortController();
  const timer = setTimeout(() => abandon.abort(), ANSWER_LIMIT);
  try {
    const answer = await fetch(buildConfig.API_URL + path, { signal: abandon.signal });
    if (!answer.ok) throw new Error(`${path} answered ${answer.status}`);
    return (await answer.json()).items;
  } finally {
    clearTimeout(timer);
  }
}

/** Asks again 2 s after each answer, so a slow server is never asked twice at once. */
export function useLiveNow(): LiveNow {
  const [state, setState] = useState<LiveNow>({ connected: true });

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let stopped = false;

    async function poll() {
      try {
        const [counters, matches] = await Promise.all([
          getItems<{ count: number }>('/sports-counters/live'),
          getItems<Match>('/events?live=true&top=true&sport-id=100&locale=en'),
        ]);
        if (stopped) return;
        const count = counters.reduce((sum, sport) => sum + sport.count, 0);
        setState((shown) => ({
          count,
          match: matches.find(({ id }) => id === shown.match?.id) ?? matches[0],
          connected: true,
        }));
      } catch {
        // The last numbers stay, marked as old, until an answer comes.
        if (!stopped) setState((shown) => ({ ...shown, connected: false }));
      }
      if (!stopped) timer = setTimeout(poll, POLL_INTERVAL);
    }

    poll();
    return () => {
      stopped = true;
      clearTimeout(timer);
    };
  }, []);

  return state;
}
