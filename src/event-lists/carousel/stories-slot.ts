import type { ComponentType } from 'react';
import { createPlace } from '@/core/slots';

/** The strip of stories at the top of the home page. */
export const storiesPlace = createPlace<ComponentType>('home: stories', () => null);
