import { SelectBig } from '@/ui/controls/select';
import { doNothing, Sample } from '../Sample';

export const SelectBigPreview = () => (
  <Sample>
    <SelectBig title="Label" description="Description" isActive onPress={doNothing} />
  </Sample>
);
