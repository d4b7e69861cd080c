import type { ColorTokenSet, SettledTheme } from '@/ui/theme';
import { ColorTokens } from '@/ui/theme/tokens';

type TokenPath = {
  [Group in keyof ColorTokenSet]: ColorTokenSet[Group] extends string
    ? never
    : `${Group}.${keyof ColorTokenSet[Group] & string}`;
}[keyof ColorTokenSet];

/** In the canvas's units; each stop is its offset, its colour, and its opacity if it isn't opaque. */
export interface Gradient {
  from: [x: number, y: number];
  to: [x: number, y: number];
  stops: [offset: number, color: string, opacity?: number][];
}

export type Paint =
  | `#${string}`
  /** A colour token of the settled theme. */
  | TokenPath
  | Gradient
  /** The caller's colour, else this. Without any paint the layer takes the fill of the whole picture. */
  | { color: Paint | undefined }
  | { active: Paint; idle: Paint }
  /** A sport's own colour while nobody says whether the sport is active. */
  | { brand: Paint }
  | { LIGHT: Paint; DARK: Paint };

export interface Look {
  theme: SettledTheme;
  color?: string;
  isActive?: boolean | null;
}

const isToken = (text: string): text is TokenPath => !text.startsWith('#');

const tokenColor = (path: TokenPath, theme: SettledTheme) => {
  const [group, name] = path.split('.') as [keyof ColorTokenSet, string];
  return (ColorTokens[theme][group] as Record<string, string>)[name];
};

export const settlePaint = (paint: Paint | undefined, look: Look): string | Gradient | undefined => {
  if (paint === undefined) return undefined;
  if (typeof paint === 'string') return isToken(paint) ? tokenColor(paint, look.theme) : paint;
  if ('stops' in paint) return paint;
  if ('color' in paint) return look.color || settlePaint(paint.color, look);
  if ('active' in paint) return settlePaint(look.isActive ? paint.active : paint.idle, look);
  if ('LIGHT' in paint) return settlePaint(paint[look.theme], look);
  if (look.isActive === undefined) return settlePaint(paint.brand, look);
  return tokenColor(look.isActive ? 'Content.PermanentWhite' : 'Content.Ghost', look.theme);
};

export const followsTheme = (paint: Paint | undefined): boolean => {
  if (paint === undefined) return false;
  if (typeof paint === 'string') return isToken(paint);
  if ('stops' in paint) return false;
  return 'brand' in paint || 'LIGHT' in paint || Object.values(paint).some(followsTheme);
};
