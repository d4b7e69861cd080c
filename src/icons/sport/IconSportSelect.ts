// Drawn by scripts/icons/shapes/sport/games-and-rest.mjs.
import { drawing } from '../frame';

export const IconSportSelect = drawing(24, 24, [
  [
    'M1.55 4.1c.5-.2 3.95-.1 4.75-.1l11.9 0c.9 .2 1.1 1.5 .25 1.9-.5 .2-3.95 .1-4.75 .1l-11.9 0c-.9-.2-1.1-1.5-.25-1.9z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
  [
    'M1.55 12.1c.45-.2 2.25-.1 2.85-.1l6.8 0c.9 .2 1.1 1.5 .25 1.9-.45 .2-2.25 .1-2.85 .1l-6.8 0c-.9-.2-1.1-1.5-.25-1.9z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
  [
    'M1.55 16.1c.45-.2 2.25-.1 2.85-.1l6.8 0c.9 .2 1.1 1.5 .25 1.9-.45 .2-2.25 .1-2.85 .1l-6.8 0c-.9-.2-1.1-1.5-.25-1.9z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
  [
    'M1.55 8.1c.5-.2 3.6-.1 4.35-.1l10.3 0 6 0c.9 .2 1.1 1.5 .25 1.9-.5 .2-3.6 .1-4.35 .1l-10.3 0-6 0c-.9-.2-1.1-1.5-.25-1.9z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
  [
    'M15.55 12.1c.2-.1 .45-.1 .65-.1l2.1 .9c.6 .3 2.6 1.05 3 1.4 .5 .45 .35 1.25-.2 1.55l-1.45 .65-3.45 1.5c-.25 0-.5 0-.7-.15-.2-.1-.4-.3-.45-.55-.1-.45-.05-.95-.05-1.4l0-2.6c0-.5 .05-1 .55-1.2z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
]);
