import { globalConfig } from '@/core/config/global-config';
import { drawing } from './drawing';
import type { Paint } from './paint';

interface Artworks {
  /** On a canvas of 24, in the sport's own colours. */
  new: [path: string, brand: Paint, opacity?: number][];
  /** On a canvas of 16, in one colour. */
  old: [path: string, opacity?: number][];
}

/** Canvas and artwork are chosen together, once: a picture never sits cropped in the other one's canvas. */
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
