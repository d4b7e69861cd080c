import { makeStyleSheetFromTheme } from '@/ui/theme';

export const CHIP_HEIGHT = 28;

export const getStyleChip = makeStyleSheetFromTheme(({ Surface, Content }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: CHIP_HEIGHT,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  active: { backgroundColor: Surface.AccentPrimary },
  inactive: { backgroundColor: Surface.ShadowPrimary },
  activeText: { color: Content.Inverse },
  inactiveText: { color: Content.Secondary },
}));
