import type { ComponentType } from 'react';
import { createPlace } from '@/core/places';

/** The strip of stories at the top of the home page. */
export const storiesPlace = createPlace<ComponentType>('home: stories', () => null);
