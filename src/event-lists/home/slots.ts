import type { ComponentType } from 'react';

interface HomeSlots {
  /** The card of the fast games, above the events. It loads together with them. */
  FastGames: ComponentType<{ isLoading: boolean }>;
}

const Nothing = () => null;

/** What other features give the home page; `app` fills it before the first drawing. */
export const homeSlots: HomeSlots = { FastGames: Nothing };
