import { onDevice } from '@/core/storage/on-device';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { inTurn } from '@/platform/turns';
import type { Fate, SentBet, SubmittedBet } from '../state/state';
import { heardBets, LATEST_ARRIVAL } from './bets';
import { isSurelyRefused } from './is-refusal';
import { isSameBet } from './listed-bets';

/** In milliseconds. An equal one in the list may be a placed bet for so long. */
const MEMORY = 2 * LATEST_ARRIVAL;

/** Each has a place of its own, so that tabs don't write over each other's. */
const PREFIX = 'sentBet ';
const placeOf = (id: string) => onDevice<SentBet>(PREFIX + id);

/** Those of which the user may still be told, and those that were placed a while ago. They outlive the app. */
export const readSentBets = (accountId: string) =>
  getEncryptedStore()
    .getAllKeys()
    .filter((key) => key.startsWith(PREFIX))
    .flatMap((key) => (onDevice<SentBet>(key).read() as SentBet | undefined) ?? [])
    .filter((sent) => sent.accountId === accountId);

const isOpen = ({ told }: SentBet) => told?.as !== 'placed';

/** An open one may be looked up after a long sleep, and must not be taken for one that was placed since. */
export const forgetOldBets = (accountId: string) => {
  const bets = readSentBets(accountId);
  if (bets.some(isOpen)) return;
  for (const { id, told } of bets) {
    if (told && Math.abs(Date.now() - told.at) > MEMORY) placeOf(id).forget();
  }
};

/** As it is noted now. Nothing once the user knows for sure, be it from another tab. */
export const readOpenBet = ({ id }: SentBet) => {
  const sent = placeOf(id).read() as SentBet | undefined;
  return sent && isOpen(sent) ? sent : undefined;
};

/** By id, what ends this tab's charge of a bet. */
const charges = new Map<string, () => void>();

/** Waits until it is up to this tab to tell of a bet: the one that has sent it may be open still. */
export const takeCharge = ({ id }: SentBet) =>
  new Promise<void>((begin) => {
    if (charges.has(id)) {
      begin();
      return;
    }
    const end = new Promise<void>((resolve) => charges.set(id, resolve));
    void inTurn(PREFIX + id, LATEST_ARRIVAL, () => {
      begin();
      return end;
    });
  });

/** Notes a bet that leaves now. */
export const noteBet = (bet: SubmittedBet, accountId: string) => {
  forgetOldBets(accountId);
  const sentAt = Date.now();
  const earlier = [...heardBets.values()].filter((heard) => bet.items.some((item) => isSameBet(item, heard)));
  const id = `${sentAt} ${Math.random()}`;
  const sent: SentBet = { id, bet, accountId, sentAt, earlier: earlier.map((heard) => heard.id) };
  placeOf(id).keep(sent);
  void takeCharge(sent);
  return sent;
};

/** Notes under which ids a bet is listed. */
export const noteListed = ({ id, listedAs }: SentBet) => {
  const sent = placeOf(id).read() as SentBet | undefined;
  if (sent) placeOf(id).keep({ ...sent, listedAs });
};

/** Notes what the user is told. Gives the bet back if that may have to be put right. */
export const noteFate = (sent: SentBet, { isTaken, refusal }: Fate): SentBet | undefined => {
  const as = refusal ? 'refused' : isTaken ? 'placed' : 'unknown';
  const told: SentBet = { ...sent, ...placeOf(sent.id).read(), told: { as, at: Date.now() } };
  const isOver = refusal ? isSurelyRefused(refusal) : isTaken !== undefined;
  if (isTaken || !isOver) placeOf(sent.id).keep(told);
  else placeOf(sent.id).forget();
  if (!isOver) return told;
  charges.get(sent.id)?.();
  return undefined;
};
