import { Keyboard, PassKeyboardButtonsLine } from '@/account/pin/keyboard';
import { Row, Sample } from '../Sample';

const pinColumns = [
  ['1', '4', '7', 'forgot the code'],
  ['2', '5', '8', '0'],
  ['3', '6', '9', 'FaceId'],
];

export const KeyboardPreview = () => (
  <Sample>
    <Row style={{ gap: 0 }}>
      {pinColumns.map((keys) => (
        <PassKeyboardButtonsLine key={keys[0]} buttons={keys} />
      ))}
    </Row>
    <Keyboard type="AMOUNT" />
  </Sample>
);
