import type { ComponentType } from 'react';
import { createSlot } from '@/core/slots';
import type { TopBarColors } from './top-bar-config';

export interface UserBlockProps {
  colors: TopBarColors;
  /** An event's own row has less room. */
  type?: 'Event';
}

const Nothing = () => null;

/** The right side: sign-in buttons for a guest, balance and messages for a user. */
export const userBlockSlot = createSlot<ComponentType<UserBlockProps>>('top bar: user block', Nothing);

/** The way to the component gallery in development builds. */
export const galleryIconSlot = createSlot<ComponentType>('top bar: gallery icon', Nothing);
