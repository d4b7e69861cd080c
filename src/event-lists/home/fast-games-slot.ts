import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';

/**
 * The component that offers games above the home page's events. A file in `app/features/` sets it at start-up. While
 * `isLoading` is true, it shows a placeholder.
 */
export const fastGamesSlot = createSlot<ComponentType<{ isLoading: boolean }>>(
  'home: fast games',
  () => null,
);
