import { Keyboard } from '@/account/pin/keyboard';
import { Sample } from '../Sample';

export const KeyboardPreview = () => (
  <Sample>
    <Keyboard type="AMOUNT" />
  </Sample>
);
