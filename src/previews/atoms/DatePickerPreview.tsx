import { Button } from '@/ui/buttons';
import { DatePicker, useDatePicker } from '@/ui/controls/date-picker';
import { doNothing, Row, Sample } from '../Sample';

export const DatePickerPreview = () => {
  const openDatePicker = useDatePicker();
  return (
    <Sample>
      <DatePicker maximumDate={new Date()} onConfirm={doNothing} onCancel={doNothing} />
      <Row>
        <Button size="S" text="In the panel" onPress={() => openDatePicker({ onConfirm: doNothing })} />
      </Row>
    </Sample>
  );
};
