import { FilterSelect } from '@/ui/controls/chips';
import { doNothing, Row, Sample } from '../Sample';

export const FilterSelectPreview = () => (
  <Sample>
    <Row>
      <FilterSelect title="Filter" onPress={doNothing} />
      <FilterSelect isActive title="Filter" onPress={doNothing} />
    </Row>
  </Sample>
);
