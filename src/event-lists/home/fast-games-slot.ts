import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';

/** The card with fast games above the events. It shows a placeholder while the events load. */
export const fastGamesSlot = createSlot<ComponentType<{ isLoading: boolean }>>(
  'home: fast games',
  () => null,
);
