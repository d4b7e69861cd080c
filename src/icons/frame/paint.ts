import type { ColorTokenSet, SettledTheme } from '@/ui/theme';
import { ColorTokens } from '@/ui/theme/tokens';

type TokenPath = {
  [Group in keyof ColorTokenSet]: ColorTokenSet[Group] extends string
    ? never
    : `${Group}.${keyof ColorTokenSet[Group] & string}`;
}[keyof ColorTokenSet];

/** A gradient between two points of the canvas. Each stop has an offset, a colour and an optional opacity. */
export interface Gradient {
  from: [x: number, y: number];
  to: [x: number, y: number];
  stops: [offset: number, color: string, opacity?: number][];
}

export type Paint =
  | `#${string}`
  /** The name of a theme colour, such as "Content.Primary". */
  | TokenPath
  | Gradient
  /** The colour passed to the icon, or this default. Without either, the path has the fill of the whole icon. */
  | { color: Paint | undefined }
  | { active: Paint; idle: Paint }
  /** The sport's own colour. Only used if `isActive` isn't passed to the icon. */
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
