import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { DOUBLE_TAP_MS } from '@/ui/touchable/double-tap';
import { PressShield } from '@/ui/touchable/PressShield';
import { selectBasketOutcomes, selectIsNotActiveStatus } from '../selectors/outcomes';
import { selectAreSlipOddsOutdated, selectSlip } from '../selectors/slip';

/**
 * Returns a number that changes whenever suspended or outdated odds are available again, but differ from those that the
 * user saw before.
 */
const useReturns = () => {
  const isPaused = useAppSelector(
    (state) => selectAreSlipOddsOutdated(state) || selectIsNotActiveStatus(state),
  );
  // This number changes if the user has removed the suspended outcome. There are no new odds to notice then.
  const changes = useAppSelector((state) => selectSlip(state).changes);
  const odds = useAppSelector((state) =>
    selectBasketOutcomes(state)
      .map(({ probability }) => probability.odd)
      .join(),
  );
  const [last, setLast] = useState({ isPaused, changes, odds, returns: 0 });
  const isSameSlip = changes === last.changes;
  // While the odds are suspended or outdated, remember those that the user saw before.
  const seenOdds = isSameSlip && isPaused ? last.odds : odds;
  if (isSameSlip && isPaused === last.isPaused && seenOdds === last.odds) return last.returns;
  const areNew = isSameSlip && last.isPaused && !isPaused && odds !== last.odds;
  const returns = last.returns + (areNew ? 1 : 0);
  setLast({ isPaused, changes, odds: seenOdds, returns });
  return returns;
};

/**
 * Ignores presses on the "Place bet" button for a moment if odds have changed while they were suspended or outdated.
 * Some users press again and again until the odds return, and would otherwise bet at odds that they haven't seen.
 */
export const ReturnedOddsShield = () => {
  const returns = useReturns();
  return returns > 0 ? <PressShield key={returns} duration={DOUBLE_TAP_MS} keepsFocus ignoresKeys /> : null;
};
