import { View } from 'react-native';
import { SportChip, type SportChipProps } from './SportChip';
import { SPORTS_ICON_MAP_BY_CODE } from './sports-by-code';

type SportIconProps = Omit<SportChipProps, 'Drawing' | 'onPress'> & Partial<Pick<SportChipProps, 'onPress'>>;

/** The icon of a sport by its code. With `onPress`, it becomes a chip with a background and a title. */
export const SportIcon = ({ onPress, ...props }: SportIconProps) => {
  const Drawing = SPORTS_ICON_MAP_BY_CODE[props.code ?? ''] ?? SPORTS_ICON_MAP_BY_CODE.SportUnknown;
  if (onPress) return <SportChip {...props} onPress={onPress} Drawing={Drawing} />;
  const { code, name, style, hasBackground, title, ...drawing } = props;
  return (
    <View style={style}>
      <Drawing {...drawing} />
    </View>
  );
};
