/** The width of the odds in a compact card, including the space around them. */
export const RIGHT_BLOCK_WIDTH = 173;
export const COMPACT_CARD_HEIGHT = 74;
export const ODDS_ROW_HEIGHT = 36;
export const ODDS_SPACE = 4;
