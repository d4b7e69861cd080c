import { BetStatus, BetType } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import type { DisplayBet } from './display-bets';

/** @kept Not used by this app, but by other apps that share this code and show the status of a bet as text. */
export const EBetStatusText = {
  [BetStatus.Current]: 'possibility gain',
  [BetStatus.Returned]: 'returned',
  [BetStatus.Won]: 'won status',
  [BetStatus.Lost]: 'lost status',
  [BetStatus.Canceled]: 'returned',
  [BetStatus.Sold]: 'sold',
} as const satisfies Partial<Record<BetStatus, TextKey>>;

/** For a system bet such as "2 of 3", returns "2/3". For other types of bets, returns an empty string. */
export const getFormatBetSystemType = (
  bet?: Pick<DisplayBet, 'betType' | 'systemSize'> & { outcomes: unknown[] },
) => (bet?.betType === BetType.System ? `${bet.systemSize}/${bet.outcomes.length}` : '');

interface BetPreviewOptions {
  bet: Pick<DisplayBet, 'bet'>;
  betAmountFormatted?: string | null;
  minBetLength?: number;
  maxBetLength?: number;
  maxBetAmountFormattedLength?: number;
}

/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether a stake has so many digits that
 * it needs two lines.
 */
export const getBetPreview = ({
  bet,
  betAmountFormatted,
  minBetLength = 7,
  maxBetLength = 15,
  maxBetAmountFormattedLength = 13,
}: BetPreviewOptions) => {
  const { length } = String(bet.bet);
  return {
    isLongSumValue: length < minBetLength || length > maxBetLength,
    isTwoLinesPreview:
      (betAmountFormatted ?? '').length > maxBetAmountFormattedLength || length >= minBetLength,
  };
};

/** Converts the bonus rate of an accumulator to per cent: 1.05 becomes 5. */
export const bonusOnExpressToPercent = (rate: number) => Math.round((rate - 1) * 100);
