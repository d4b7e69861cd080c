import type { ComponentType } from 'react';
import type { TopBarColors } from './top-bar-config';

export interface UserBlockProps {
  colors: TopBarColors;
  /** An event's own row has less room. */
  type?: 'Event';
}

interface TopBarSlots {
  /** The right side: sign-in buttons for a guest, balance and messages for a user. */
  UserBlock: ComponentType<UserBlockProps>;
  /** The way to the component gallery in development builds. */
  GalleryIcon: ComponentType;
}

const Nothing = () => null;

/** What features above give the top bar; `app` fills it before the first drawing. */
export const topBarSlots: TopBarSlots = { UserBlock: Nothing, GalleryIcon: Nothing };
