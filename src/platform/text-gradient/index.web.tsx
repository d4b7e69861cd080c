import { Text } from '@/platform/text';
import type { TextGradientProps } from './types';

export const TextGradient = ({ text, colors, style }: TextGradientProps) => {
  const fill = {
    backgroundImage: `linear-gradient(${colors.join()})`,
    backgroundClip: 'text',
    color: 'transparent',
  };
  return <Text style={[style, fill]}>{text}</Text>;
};
