import { globalConfig } from '@/core/config/global-config';
import { drawing } from './drawing';
import type { Paint } from './paint';

interface Artworks {
  /** Paths on a canvas of 24 by 24 units, in the sport's colours. */
  new: [path: string, brand: Paint, opacity?: number][];
  /** Paths on a canvas of 16 by 16 units, in one colour. */
  old: [path: string, opacity?: number][];
}

/** Creates the old or new icon of a sport, depending on the flag `NEW_SPORT_ICONS`. */
export const sportDrawing = (artworks: Artworks) =>
  globalConfig.FEATURE_FLAGS.NEW_SPORT_ICONS
    ? drawing(
        24,
        24,
        artworks.new.map(([path, brand, opacity]) => [path, { brand }, opacity]),
      )
    : drawing(
        16,
        16,
        artworks.old.map(([path, opacity]) => [
          path,
          { active: '#FFFFFF', idle: { color: 'Content.Ghost' } },
          opacity,
        ]),
      );
