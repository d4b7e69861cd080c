import { sleep } from '@/core/retry';
import type { Fate, SentBet } from '../state/state';
import { hasServerFailed, isBetRefused, isSurelyRefused } from './is-refusal';
import { findListed, getLatestBets, isMissing } from './listed-bets';
import { noteListed, readSentBets } from './sent-bets';

/** Whether the server has taken the bet, as far as its list tells now. Nothing if it can't tell. */
export const look = async (sent: SentBet) => {
  const { accountId, id } = sent;
  const answer = await getLatestBets(accountId, readSentBets(accountId));
  const noted = readSentBets(accountId);
  const isNoted = noted.some((other) => other.id === id);
  const { found, left } = findListed(isNoted ? noted : [...noted, sent], answer);
  for (const other of found) noteListed(other);
  if (found.some((other) => other.id === id)) return true;
  return isMissing(sent, left, answer) ? false : undefined;
};

/** In milliseconds. The user waits for the reason of a refusal. */
const LONGEST_LOOK = 1500;

/**
 * What it means that the request for a bet has failed. When a connection breaks, browsers send the bet again by
 * themselves, and tell of the copy only: it is refused for whatever has happened since.
 */
export const learnFate = async (error: unknown, sent: SentBet): Promise<Fate> => {
  if (isSurelyRefused(error)) return { refusal: error };
  const isTaken = await Promise.race([look(sent).catch(() => undefined), sleep(LONGEST_LOOK)]);
  if (isTaken) return { isTaken };
  const isUnclear = !isBetRefused(error) || (isTaken === undefined && hasServerFailed(error));
  return isUnclear ? {} : { refusal: error };
};
