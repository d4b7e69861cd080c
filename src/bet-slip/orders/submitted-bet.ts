import {
  completeList,
  list,
  number,
  oneOf,
  oneOfValues,
  optional,
  record,
  type TypeOf,
  text,
} from '@/api/records';
import type { BetType } from '@/core/wire';
import type { Order } from '@/orders/order';
import { EBetTypes } from '../vocabulary/bet-types';

/**
 * A sent bet, as it is stored on the device. An updated app must still accept a bet that the previous version has
 * stored, so fields that are added later must be optional.
 */
export const submittedBet = record({
  betType: oneOfValues<EBetTypes>(EBetTypes),
  /** The total stake as text, for example in euros, not in cents. */
  amount: text,
  /**
   * The name of the match, if the whole bet is on one match. For a quick bet, which the user places by a long press on
   * an odds button, the name of its outcome.
   */
  name: optional(text),
  /** Ids of the outcomes in the bet slip that the bet includes. */
  outcomeIds: list(text),
  /**
   * The entries that the bet will have in the server's list of bets. If the user places several single bets at once,
   * each has its own entry. Stakes are in hundredths of the currency.
   */
  items: completeList(record({ betType: oneOf<BetType>(), stake: number, outcomeKeys: completeList(text) })),
});
export type SubmittedBet = TypeOf<typeof submittedBet>;

export type SentBet = Order<SubmittedBet>;
