import { BetHistory } from '@/bets-history/card/BetHistory';
import { Sample, SampleTitle } from '../Sample';
import { accumulator, singleBet } from '../samples/bets';

export const BetCardsPreview = () => (
  <Sample>
    <SampleTitle text="Bet cards" />
    <BetHistory bet={singleBet} />
    <BetHistory bet={accumulator} />
  </Sample>
);
