import { PassPoints } from '@/account/pin/PassPoints';
import { Sample } from '../Sample';

export const PassPointsPreview = () => (
  <Sample>
    <PassPoints />
  </Sample>
);
