import type { ComponentType } from 'react';
import { createPlace } from '@/core/places';

/** The card of the fast games, above the events. It loads together with them. */
export const fastGamesPlace = createPlace<ComponentType<{ isLoading: boolean }>>(
  'home: fast games',
  () => null,
);
