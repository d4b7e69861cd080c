import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';
import { type EShadowViewTypes, getStyleShadowView } from './styles';

type ShadowViewProps = PropsWithChildren<{ type: EShadowViewTypes; extraStyles?: StyleProp<ViewStyle> }>;

/** A box with a shadow in the theme's colours. Set its rounded corners in `extraStyles`. */
export const ShadowView = observer(({ type, extraStyles, children }: ShadowViewProps) => (
  <View style={[getStyleShadowView(useTokenSubTheme())[type], extraStyles]}>{children}</View>
));
