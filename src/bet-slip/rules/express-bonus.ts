const LEAST_ODD = 1.3;
const LEAST_PRODUCT = 2.5;

/**
 * As a bonus, the total odd of an accumulator is multiplied by one of these numbers: by the first if it contains 11
 * odds of at least `LEAST_ODD`, by the second if it contains 12, and so on.
 */
const HIGH_ODDS_MULTIPLIERS = [1.15, 1.2, 1.3, 1.4, 1.5, 1.6, 1.7, 1.8, 1.9, 2];

/**
 * Accumulators get a higher total odd as a bonus. Returns the factor, such as 1.03 for three outcomes, or 1 if there is
 * no bonus.
 */
export const calculateBonusOnExpress = (odds: readonly number[]): number => {
  const product = odds.reduce((total, odd) => total * odd, 1);
  if (odds.length < 2 || product < LEAST_PRODUCT) return 1;
  const highOdds = odds.filter((odd) => odd >= LEAST_ODD).length;
  if (highOdds > 10) return HIGH_ODDS_MULTIPLIERS[highOdds - 11] ?? 2;
  return odds.length >= 10 ? 1.1 : 1 + 0.01 * odds.length;
};
