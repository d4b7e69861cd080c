import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';

/** The row of stories at the top of the home page. */
export const storiesSlot = createSlot<ComponentType>('home: stories', () => null);
