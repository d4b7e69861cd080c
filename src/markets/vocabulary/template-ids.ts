/** Ids of the layouts that the server can choose for a market. */

export const K1_TEMPLATE = 'K1Template';
/** Layouts for a market's odds, with a label and two narrow buttons in each row. */
export const G2_TEMPLATES = ['G2Template', 'LG2Template'];
export const G2_BUTTON_WIDTH = 97.5;
/** These layouts of a market show its name, such as "Corners. Total", above the odds. */
export const L_TEMPLATES = ['LK2Template', 'LH2Template', 'LG2Template', 'LK3Template'];
/** Layouts for bets on the exact score, such as 2:1. */
export const SK_TEMPLATES = ['SK2Template', 'SK3Template'];
/** Layouts in which consecutive markets share one table. */
export const MERGED_TEMPLATES = ['G2Template'];

export const KNOWN_TEMPLATES = ['K2Template', 'K3Template', 'H2Template'].concat(
  K1_TEMPLATE,
  G2_TEMPLATES,
  L_TEMPLATES,
  SK_TEMPLATES,
);
