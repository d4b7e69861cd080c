import { BetStatus, BetType } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import type { DisplayBet } from './display-bets';

/** @kept */
export const EBetStatusText = {
  [BetStatus.Current]: 'possibility gain',
  [BetStatus.Returned]: 'returned',
  [BetStatus.Won]: 'won status',
  [BetStatus.Lost]: 'lost status',
  [BetStatus.Canceled]: 'returned',
  [BetStatus.Sold]: 'sold',
} as const satisfies Partial<Record<BetStatus, TextKey>>;

/** "2/3" for a system; nothing for any other bet. */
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

/** How much room the sums of a bet take. */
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

/** An accumulator's bonus rate of 1.05 is 5 %. */
export const bonusOnExpressToPercent = (rate: number) => Math.round((rate - 1) * 100);
