import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';

/** The card of the fast games, above the events. It loads together with them. */
export const fastGamesSlot = createSlot<ComponentType<{ isLoading: boolean }>>(
  'home: fast games',
  () => null,
);
