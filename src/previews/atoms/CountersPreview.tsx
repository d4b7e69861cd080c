import { Counter, ECounter } from '@/ui/controls/Counter';
import { Row, Sample } from '../Sample';

const values = [undefined, 3, 12, 22];

export const CountersPreview = () => (
  <Sample>
    <Row>
      {[ECounter.SECONDARY, ECounter.PRIMARY].flatMap((type) =>
        values.map((value) => <Counter key={`${type} ${value}`} type={type} value={value} />),
      )}
    </Row>
  </Sample>
);
