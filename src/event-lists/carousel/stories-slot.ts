import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';

/** The component that shows stories at the top of the home page. A file in `app/features/` sets it at start-up. */
export const storiesSlot = createSlot<ComponentType>('home: stories', () => null);
