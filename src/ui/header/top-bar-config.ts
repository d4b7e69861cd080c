import { globalConfig } from '@/core/config';
import type { ColorTokenSet } from '@/ui/theme';

export const STYLE_TOP_BAR_HEIGHT = 44;

export const ETopBarType = { Transparent: 'Transparent', Default: 'Default' } as const;
export type ETopBarType = keyof typeof ETopBarType;

export const EOpacity = {
  Initial: 'rgba(0,0,0,0)',
  Light: 'rgba(26,26,26,0.2)',
  Dark: 'rgba(13,13,13,0.6)',
} as const;

/**
 * @kept Not used by this app, but by other apps that share this code and draw a registration button with a gradient.
 */
export const ERegistrationButtonColor = { First: '#66CC77', Second: '#40BF55' } as const;

export interface TopBarColors {
  /** True if the top bar lies on a picture or a dark background, where buttons are white. */
  whiteMode: boolean;
  iconColor: string;
  roundColor: string;
  backgroundColor: string;
  textColor: string;
}

/** Returns the colours of the top bar: `Transparent` for screens with a picture behind it, `Default` for all others. */
export const TopBarConfig = ({ Content, Surface }: ColorTokenSet): Record<ETopBarType, TopBarColors> => {
  const isReworked = globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK;
  return {
    Transparent: {
      whiteMode: true,
      iconColor: Content.PermanentWhite,
      roundColor: Surface.TransparentSecondary,
      backgroundColor: isReworked ? Surface.TransparentSecondary : Surface.TransparentPrimary,
      textColor: Content.PermanentWhite,
    },
    Default: {
      whiteMode: false,
      iconColor: Content.Primary,
      roundColor: Surface.ShadowPrimary,
      backgroundColor: isReworked ? Surface.ShadowSecondary : Surface.ShadowPrimary,
      textColor: Content.Primary,
    },
  };
};
