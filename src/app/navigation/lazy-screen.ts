import type { ComponentType } from 'react';
import { later } from '@/ui/later';

/** `later` for code that hands over the screen alone. */
export const lazyScreen = (load: () => Promise<ComponentType>) =>
  later(async () => ({ Screen: await load() }), 'Screen');
