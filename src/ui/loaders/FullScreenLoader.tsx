import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Loader } from './Loader';

interface FullScreenLoaderProps {
  style?: StyleProp<ViewStyle>;
  /** For the animation's box. */
  loaderStyle?: StyleProp<ViewStyle>;
}

/** Fills the place of content that is loading. */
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
  // Or its own ground would show as a box where the place has another.
  { container, loader: { width: 80, height: 24, backgroundColor: 'transparent' } },
  { container: { backgroundColor: colors.black[95] } },
);
