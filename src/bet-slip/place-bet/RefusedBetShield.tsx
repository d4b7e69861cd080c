import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { PressShield } from '@/ui/touchable/PressShield';
import { selectRefusedBetId } from '../selectors/errors';

/** The time that users need to notice the message about a refused bet, and to stop pressing. */
const NOTICE_MS = 1000;

/**
 * Ignores presses on the "Place bet" button for a moment after the server has refused a bet. Some users press again and
 * again while they wait for the server. Otherwise, the next press would place the bet at the changed odds, before the
 * user has seen the message about them.
 */
export const RefusedBetShield = () => {
  const refusedId = useAppSelector(selectRefusedBetId);
  const [idAtStart] = useState(refusedId);
  const isNew = refusedId !== undefined && refusedId !== idAtStart;
  return isNew ? <PressShield key={refusedId} duration={NOTICE_MS} ignoresKeys /> : null;
};
