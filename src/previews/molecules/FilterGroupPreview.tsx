import { FilterGroupMyBets } from '@/bets-history/filters/FilterGroupMyBets';
import { FilterGroupByTime } from '@/event-lists/line/filters/FilterGroupByTime';
import { doNothing, Sample, SampleTitle } from '../Sample';

const options = [
  { id: '1', translationLabel: 'all' },
  { id: '2', translationLabel: 'won filter' },
  { id: '3', translationLabel: 'lost filter' },
] as const;

export const FilterGroupPreview = () => (
  <Sample>
    <SampleTitle text="Filter time" />
    <FilterGroupByTime />
    <SampleTitle text="Filter my bets" />
    <FilterGroupMyBets activeId="1" selectOptions={options} onPress={doNothing} />
  </Sample>
);
