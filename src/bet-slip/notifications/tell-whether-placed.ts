import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import type { SubmittedBet } from '../orders/submitted-bet';
import { describeBet } from './describe-bet';
import { tellFate } from './tell-fate';

const FATES = {
  placed: { title: 'the bet has been successfully placed', type: 'SUCCESS' },
  notPlaced: { title: 'bet not placed', type: 'ERROR', iconName: 'Alert' },
} as const;

const tell = (fate: keyof typeof FATES) => (bet: SubmittedBet, currency?: string) => {
  const { get } = container.get(ILocalizationServiceTid);
  const { title, ...look } = FATES[fate];
  tellFate({ ...look, title: get(title), subtitle: describeBet(bet, currency) });
};

export const tellPlaced = tell('placed');
/** The bet was sent long ago, and never reached the server. */
export const tellNotPlaced = tell('notPlaced');
