import type { Order } from '@/account/orders/order';
import { known, list, number, oneOf, optional, record, type TypeOf, text, wholeList } from '@/api/records';
import type { BetType } from '@/core/wire';
import { EBetTypes } from '../vocabulary/bet-types';

/**
 * A bet as it was sent. What the user adds or types afterwards belongs to the next one. People's devices keep it until its
 * fate is known, also over an update of the app: a field that is new is optional.
 */
export const submittedBet = record({
  betType: known<EBetTypes>(EBetTypes),
  /** The whole stake in units of the currency, as text. */
  amount: text,
  /** The match, if it is on one only. */
  name: optional(text),
  /** The outcomes of the slip that it stakes on. */
  outcomeIds: list(text),
  /** As the server will list them: single bets one by one, with their stakes in hundredths. */
  items: wholeList(record({ betType: oneOf<BetType>(), stake: number, outcomeKeys: wholeList(text) })),
});
export type SubmittedBet = TypeOf<typeof submittedBet>;

/** One that has left. */
export type SentBet = Order<SubmittedBet>;
