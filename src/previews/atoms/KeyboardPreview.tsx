import { AmountKeyboardButtonLine } from '@/ui/controls/amount-keyboard';
import { Row, Sample } from '../Sample';

const columns = [
  ['1', '4', '7', '.'],
  ['2', '5', '8', '0'],
  ['3', '6', '9', 'KeyboardBack'],
];

export const KeyboardPreview = () => (
  <Sample>
    <Row style={{ gap: 0 }}>
      {columns.map((buttons) => (
        <AmountKeyboardButtonLine key={buttons[0]} buttons={buttons} />
      ))}
    </Row>
  </Sample>
);
