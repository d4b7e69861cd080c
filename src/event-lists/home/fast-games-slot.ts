import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';

/**
 * The home page's card with casino games such as Aviator, above the events. A file in `app/features/` sets this
 * component at start-up. While `isLoading` is true, it shows a placeholder.
 */
export const fastGamesSlot = createSlot<ComponentType<{ isLoading: boolean }>>(
  'home: fast games',
  () => null,
);
