import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DOUBLE_TAP_MS, getPressTime } from '@/ui/touchable/double-tap';
import { selectBasketOutcomesMapSortedIds, selectIsChangeUnderWay, selectSlip } from '../selectors/slip';
import { basketProviderActions as actions } from '../state/slice';
import { EAllBasketErrors } from '../vocabulary/errors';

/** The time that users need to notice that the bet slip contains other outcomes. */
const CHANGE_NOTICE_MS = 2000;

/**
 * Returns a function to call when the user presses "Place bet". If the user has changed the bet slip on another device a
 * moment ago, this function explains the change and returns true. Don't place the bet then, because the user may not
 * have seen the new outcomes yet.
 *
 * The panel for a single bet passes its `outcomeId`. Only the replacement of this outcome by another one then counts as
 * a change.
 */
export const useChangeExplanation = (outcomeId?: string) => {
  const dispatch = useAppDispatch();
  // The server may list the same outcomes in another order.
  const ids = useAppSelector(
    (state) => outcomeId ?? [...selectBasketOutcomesMapSortedIds(state)].sort().join(),
  );
  // This number only counts changes that the user has made on this device.
  const changes = useAppSelector((state) => selectSlip(state).changes);
  // The changed bet slip may arrive before the response to the user's own change, or instead of a lost response.
  const isChanging = useAppSelector(selectIsChangeUnderWay);
  const [last, setLast] = useState({
    ids,
    changes,
    isChanging,
    /** When the user has had enough time to notice the last change. */
    noticedAt: Number.NEGATIVE_INFINITY,
  });
  /** When the user pressed "Place bet" before the last explanation. */
  const explainedPressAt = useRef(Number.NEGATIVE_INFINITY);
  if (ids !== last.ids || changes !== last.changes || isChanging !== last.isChanging) {
    // The panel for a single bet has no button that replaces its outcome, so the user never does that on purpose.
    const isOwn = !outcomeId && (changes !== last.changes || isChanging || last.isChanging);
    const isUnseen = ids !== last.ids && !isOwn;
    const noticedAt = isUnseen ? performance.now() + CHANGE_NOTICE_MS : last.noticedAt;
    setLast({ ...last, ids, changes, isChanging, noticedAt });
  }

  return (event?: GestureResponderEvent) => {
    const pressedAt = getPressTime(event);
    // Ignore the second tap of a double tap. It would repeat the message, or even place the bet.
    const isRepeated = pressedAt < explainedPressAt.current + DOUBLE_TAP_MS;
    if (pressedAt >= last.noticedAt && !isRepeated) return false;
    if (!isRepeated) {
      explainedPressAt.current = pressedAt;
      dispatch(actions.setBasketErrors({ errors: [EAllBasketErrors.BETS_OUTCOMES_INEQUALITY] }));
    }
    return true;
  };
};
