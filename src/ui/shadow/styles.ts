import type { BoxShadowValue } from 'react-native';
import { makeStyleSheetFromTheme } from '@/ui/theme';

export const EShadowViewTypes = {
  Elevation4ptBadges: 'Elevation4ptBadges',
  Elevation8ptCards: 'Elevation8ptCards',
  Elevation16pt: 'Elevation16pt',
  Elevation32pt: 'Elevation32pt',
} as const;
export type EShadowViewTypes = keyof typeof EShadowViewTypes;

const layer = (color: string, blurRadius: number, offsetY = 0): BoxShadowValue => ({
  color,
  blurRadius,
  offsetX: 0,
  offsetY,
});

export const getStyleShadowView = makeStyleSheetFromTheme(({ ShadowView: color }) => ({
  Elevation4ptBadges: { boxShadow: [layer(color.Elevation4ptBadges, 2, 2)] },
  Elevation8ptCards: {
    boxShadow: [layer(color.Elevation8ptCards, 12, 2), layer(color.Elevation8ptCards, 1)],
  },
  Elevation16pt: { boxShadow: [layer(color.Elevation16pt_level0, 48), layer(color.Elevation16pt_level1, 1)] },
  Elevation32pt: { boxShadow: [layer(color.Elevation32pt_level0, 12), layer(color.Elevation32pt_level1, 1)] },
}));
