import type { EMarketState } from './market-state';
import { RIPPLE_DURATION } from './Ripple';
import { type getStyleMarket, MARKET_ANIMATION_COLOR_MAP } from './styles';
import { FLASH_STAGE, type OddFlash } from './useOddChange';

interface Look {
  styles: ReturnType<typeof getStyleMarket>;
  state: EMarketState;
  flash: OddFlash;
  isPressed: boolean;
  isQuickBetEnable: boolean;
  /** The button has just turned to another outcome: nothing moves. */
  isJump: boolean;
}

const STATE_CHANGE_DURATION = 150;

const getColorsAndPace = ({ styles, state, flash, isPressed, isQuickBetEnable }: Omit<Look, 'isJump'>) => {
  const atRest = { ground: styles[state], odd: styles[`${state}Odd`] };
  // The ripple fills a button that places a bet when it is held. Any other is just pressed in.
  if (isPressed && isQuickBetEnable) return { ...atRest, odd: styles.filledOdd, duration: RIPPLE_DURATION };
  if (isPressed) return { ...atRest, ground: styles[`${state}Pressed`], duration: STATE_CHANGE_DURATION };

  const { change, isFading } = flash;
  if (!change) return { ...atRest, duration: isQuickBetEnable ? RIPPLE_DURATION : STATE_CHANGE_DURATION };
  if (isFading) return { ...atRest, duration: FLASH_STAGE };
  const { bg, value } = MARKET_ANIMATION_COLOR_MAP;
  return {
    ground: state === 'ACTIVE' ? atRest.ground : { backgroundColor: bg[change] },
    odd: { color: value[change] },
    duration: FLASH_STAGE,
  };
};

/** What the button's ground and its odd are coloured in, and how fast they get there. */
export const getColors = ({ isJump, ...look }: Look) => {
  const colors = getColorsAndPace(look);
  return isJump ? { ...colors, duration: 0 } : colors;
};
