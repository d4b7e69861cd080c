import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';

/**
 * The component at the top of the home page that shows "stories": short series of pictures about games and offers. A
 * file in `app/features/` sets it at start-up.
 */
export const storiesSlot = createSlot<ComponentType>('home: stories', () => null);
