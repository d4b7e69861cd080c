import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';
import type { TopBarColors } from './top-bar-config';

export interface UserBlockProps {
  colors: TopBarColors;
  /** Set to `Event` on the page of a match. Guests then only see a button for sign-up, and none for log-in. */
  type?: 'Event';
}

const Nothing = () => null;

/** The right end of the top bar: sign-in buttons for guests, balance and notifications for users. */
export const userBlockSlot = createSlot<ComponentType<UserBlockProps>>('top bar: user block', Nothing);

/** A button that opens the component gallery. Only visible in development builds. */
export const galleryIconSlot = createSlot<ComponentType>('top bar: gallery icon', Nothing);
