import { EndlessMotion } from '@/platform/endless-motion';
import { Icon } from '@/ui/icon';

export const Spinner = () => (
  <EndlessMotion property="rotate" from="0deg" to="360deg" duration={2000}>
    <Icon name="Spinner" size={20} />
  </EndlessMotion>
);
