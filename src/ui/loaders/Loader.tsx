import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { loading } from '@/icons/animations';
import { LottiePlayer } from '@/platform/lottie';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';

interface LoaderProps {
  /** If false, the loader keeps its size and background, but shows no animation. */
  isActive: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Loader = observer(({ isActive, style }: LoaderProps) => (
  <View style={[useSubTheme(subThemeLoader).container, style]}>
    {isActive && <LottiePlayer source={loading} autoPlay loop style={animation} />}
  </View>
));

const animation: ViewStyle = { width: '100%', height: '100%' };

const container: ViewStyle = {
  width: '100%',
  height: '100%',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.primary[0],
};

const subThemeLoader = makeSubThemeTable({ container }, { container: { backgroundColor: colors.black[95] } });
