import { Toggle } from '@/ui/controls/toggle';
import { createToggle } from '@/ui/controls/toggle/toggle-vm';
import { doNothing, Row, Sample } from '../Sample';

export const TogglesPreview = () => {
  const off = createToggle(false, doNothing);
  const on = createToggle(true, doNothing);
  return (
    <Sample>
      <Row>
        <Toggle vm={off} accessibilityLabel="Off" />
        <Toggle vm={on} accessibilityLabel="On" />
        <Toggle vm={off} accessibilityLabel="Off, disabled" disabled />
        <Toggle vm={on} accessibilityLabel="On, disabled" disabled />
      </Row>
    </Sample>
  );
};
