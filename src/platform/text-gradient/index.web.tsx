import { Text } from '@/platform/text';
import type { TextGradientProps } from './types';

export const TextGradient = ({ text, colors, style }: TextGradientProps) => {
  const fill = {
    backgroundImage: `linear-gradient(${colors.join()})`,
    backgroundClip: 'text',
    color: 'transparent',
    // With Windows contrast themes, Firefox would remove the gradient, and the text would be invisible.
    forcedColorAdjust: 'none',
  };
  return <Text style={[style, fill]}>{text}</Text>;
};
