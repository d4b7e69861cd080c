import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Loader } from './Loader';

interface FullScreenLoaderProps {
  style?: StyleProp<ViewStyle>;
  /** The style of the box around the animation. */
  loaderStyle?: StyleProp<ViewStyle>;
}

/** An animation that fills the space of content that is still loading. */
export const FullScreenLoader = observer(({ style, loaderStyle }: FullScreenLoaderProps) => {
  const theme = useSubTheme(subThemeFullScreenLoader);
  return (
    <View style={[theme.container, style]}>
      <Loader isActive style={[theme.loader, loaderStyle]} />
    </View>
  );
});

const container: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.primary[0],
};

const subThemeFullScreenLoader = makeSubThemeTable(
  // The animation has no background of its own, because the container may have another colour.
  { container, loader: { width: 80, height: 24, backgroundColor: 'transparent' } },
  { container: { backgroundColor: colors.black[95] } },
);
