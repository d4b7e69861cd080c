import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';

/** The strip of stories at the top of the home page. */
export const storiesSlot = createSlot<ComponentType>('home: stories', () => null);
