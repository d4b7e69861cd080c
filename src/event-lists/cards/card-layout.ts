import { useWindowDimensions } from 'react-native';
import { useTextScale } from '@/platform/text';

/** The width of the odds in a compact card, including the space around them. */
export const RIGHT_BLOCK_WIDTH = 173;
export const COMPACT_CARD_HEIGHT = 74;
export const ODDS_ROW_HEIGHT = 36;
/** The height of a row of odds that show the outcome's name above the odd. */
export const HIGH_ODDS_ROW_HEIGHT = 52;
export const ODDS_SPACE = 4;

/** The part of the window's width that a compact card needs for its odds and margins. */
const OCCUPIED_WIDTH = RIGHT_BLOCK_WIDTH + 44;
/** The width that a competitor's name and score need at least, at the usual text size. */
const LEAST_NAME_WIDTH = 83;

/**
 * Returns whether the window is very narrow, for example because the user has enlarged the page. All cards then show the
 * odds below the competitors, and each odd below its outcome's name. Otherwise, there would be no room for the names.
 */
export const useIsNarrow = () => {
  const scale = useTextScale();
  return useWindowDimensions().width < OCCUPIED_WIDTH + LEAST_NAME_WIDTH * scale;
};
