/** The layouts that the server can ask for, by what they have in common. */

export const K1_TEMPLATE = 'K1Template';
/** A line's name, then its two sides in narrow buttons. */
export const G2_TEMPLATES = ['G2Template', 'LG2Template'];
export const G2_BUTTON_WIDTH = 97.5;
/** Under a title of their own. */
export const L_TEMPLATES = ['LK2Template', 'LH2Template', 'LG2Template', 'LK3Template'];
/** Correct scores. */
export const SK_TEMPLATES = ['SK2Template', 'SK3Template'];
/** Markets that follow one another in one table. */
export const MERGED_TEMPLATES = ['G2Template'];

export const KNOWN_TEMPLATES = ['K2Template', 'K3Template', 'H2Template'].concat(
  K1_TEMPLATE,
  G2_TEMPLATES,
  L_TEMPLATES,
  SK_TEMPLATES,
);
