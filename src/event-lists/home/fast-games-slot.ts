import type { ComponentType } from 'react';
import { createPlace } from '@/core/slots';

/** The card of the fast games, above the events. It loads together with them. */
export const fastGamesPlace = createPlace<ComponentType<{ isLoading: boolean }>>(
  'home: fast games',
  () => null,
);
