import { TagProfit } from '@/bets-history/card/TagProfit';
import { EResultType, TagResult } from '@/ui/blocks/TagResult';
import { Row, Sample } from '../Sample';

export const TagsPreview = () => (
  <Sample>
    <Row>
      <TagProfit winSum="5 760 000 $" withBg />
      <TagProfit winSum="5 760 000 $" />
    </Row>
    <Row>
      {Object.values(EResultType).map((result) => (
        <TagResult key={result} result={result} />
      ))}
    </Row>
  </Sample>
);
