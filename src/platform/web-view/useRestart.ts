import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

/** A page that dies sooner, before the user's eyes, would do so again. */
const SHORTEST_LIFE = 10_000;

/**
 * Systems end the pages of an app that the user has left, for example for that of his bank. Such a page starts anew as
 * soon as he is back. What can't be had waits for him to try again.
 */
export const useRestart = () => {
  const [state, setState] = useState<'running' | 'ended' | 'failed'>('running');
  const startedAt = useRef(0);

  useEffect(() => {
    if (state === 'running') startedAt.current = Date.now();
    if (state !== 'ended') return;
    if (AppState.currentState === 'active') return setState('running');
    const sight = AppState.addEventListener('change', (appState) => {
      if (appState === 'active') setState('running');
    });
    return () => sight.remove();
  }, [state]);

  return {
    state,
    start: () => setState('running'),
    fail: () => setState('failed'),
    /** Tells whether the page will come back by itself. */
    end: () => {
      const isBroken = AppState.currentState === 'active' && Date.now() - startedAt.current < SHORTEST_LIFE;
      setState(isBroken ? 'failed' : 'ended');
      return !isBroken;
    },
  };
};
