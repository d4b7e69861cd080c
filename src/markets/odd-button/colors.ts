import { GlobalColors } from '@/ui/theme';
import type { EMarketState } from './market-state';
import { type getStyleMarket, RIPPLE_DURATION_MS } from './styles';
import { FLASH_STAGE_MS, type OddFlash } from './useOddChange';

const { Green, Red } = GlobalColors;

/** Colours that highlight a changed odd. */
export const MARKET_ANIMATION_COLOR_MAP = {
  bg: { Increase: Green[15], Decrease: Red[15] },
  value: { Increase: Green[50], Decrease: Red[50] },
};

interface ButtonAppearance {
  styles: ReturnType<typeof getStyleMarket>;
  state: EMarketState;
  flash: OddFlash;
  isPressed: boolean;
  isQuickBetEnable: boolean;
  /**
   * True if the button now shows another outcome than before, such as another total. Its colours then change without
   * animation.
   */
  isJump: boolean;
}

const STATE_CHANGE_MS = 150;

const getColorsAndPace = ({
  styles,
  state,
  flash,
  isPressed,
  isQuickBetEnable,
}: Omit<ButtonAppearance, 'isJump'>) => {
  const atRest = { ground: styles[state], odd: styles[`${state}Odd`] };
  // If a long press places a bet ("quick bets"), an animated circle fills the held button. Otherwise, the button only
  // gets its pressed colour.
  if (isPressed && isQuickBetEnable)
    return { ...atRest, odd: styles.filledOdd, duration: RIPPLE_DURATION_MS };
  if (isPressed) return { ...atRest, ground: styles[`${state}Pressed`], duration: STATE_CHANGE_MS };

  const { change, isFading } = flash;
  if (!change) return { ...atRest, duration: isQuickBetEnable ? RIPPLE_DURATION_MS : STATE_CHANGE_MS };
  if (isFading) return { ...atRest, duration: FLASH_STAGE_MS };
  const { bg, value } = MARKET_ANIMATION_COLOR_MAP;
  return {
    ground: state === 'ACTIVE' ? atRest.ground : { backgroundColor: bg[change] },
    odd: { color: value[change] },
    duration: FLASH_STAGE_MS,
  };
};

/** Returns the button's background, the odd's colour, and how long the transition to them takes. */
export const getColors = ({ isJump, ...appearance }: ButtonAppearance) => {
  const colors = getColorsAndPace(appearance);
  return isJump ? { ...colors, duration: 0 } : colors;
};
