import { Filter, TagEditable } from '@/ui/controls/chips';
import { doNothing, Row, Sample } from '../Sample';

export const FiltersPreview = () => (
  <Sample>
    <Row>
      <Filter isActive title="Filter" onPress={doNothing} />
      <Filter title="Filter" onPress={doNothing} />
      <Filter isActive onPress={doNothing} />
      <Filter onPress={doNothing} />
      <TagEditable title="500" onPress={doNothing} />
    </Row>
  </Sample>
);
