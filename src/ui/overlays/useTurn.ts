import { useEffect, useRef, useState } from 'react';
import { useIsHidden } from '@/core/hooks/useIsHidden';

/** Long enough for any flight to end. */
const LONGEST_FLIGHT = 1000;

interface Turn {
  /** How many messages come after this one. */
  waiting: number;
  /** How long it stays, in milliseconds. */
  duration: number;
  onOver?: () => void;
}

/**
 * The one time that a message has on the screen. It ends by itself, or as soon as a newer message comes.
 * Those that waited when it began don't hurry it: each of them gets its own turn, in full. So does what is told while
 * nobody can see it.
 */
export const useTurn = ({ waiting, duration, onOver }: Turn) => {
  const isHidden = useIsHidden();
  const [waitingAtStart, setWaitingAtStart] = useState(waiting);
  // Some that waited may have been taken back.
  if (waiting < waitingAtStart || (isHidden && waiting > waitingAtStart)) setWaitingAtStart(waiting);
  const [state, setState] = useState<'shown' | 'leaving' | 'flying'>('shown');
  const phase = waiting > waitingAtStart && state !== 'flying' ? 'displaced' : state;

  useEffect(() => {
    if (isHidden || phase === 'leaving' || phase === 'displaced') return;
    // A message caught in its flight is shown again.
    const next = phase === 'shown' ? 'leaving' : 'shown';
    const timer = setTimeout(() => setState(next), phase === 'shown' ? duration : LONGEST_FLIGHT);
    return () => clearTimeout(timer);
  }, [isHidden, phase, duration]);

  const isOver = useRef(false);
  return {
    phase,
    leave: () => setState('leaving'),
    /** Flicked away: from now on only the end of its flight removes it. */
    fly: () => setState('flying'),
    /** To be called when it is out of sight, however often. */
    finish: () => {
      if (isOver.current) return;
      isOver.current = true;
      onOver?.();
    },
  };
};
