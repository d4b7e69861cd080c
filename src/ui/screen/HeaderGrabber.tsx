import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** The handle by which the user drags a panel or modal screen down. */
export const HeaderGrabber = observer(
  ({ style, backgroundColor }: { style?: StyleProp<ViewStyle>; backgroundColor?: string }) => {
    const styles = getStyleHeaderGrabber(useTokenSubTheme());
    return (
      <View style={[styles.strip, style, !!backgroundColor && { backgroundColor }]}>
        <View style={styles.bar} />
      </View>
    );
  },
);

const getStyleHeaderGrabber = makeStyleSheetFromTheme(({ Surface, Icon }) => ({
  strip: { alignItems: 'center', paddingVertical: 5, backgroundColor: Surface.BgSecondary },
  bar: { width: 35, height: 4, borderRadius: 2.5, backgroundColor: Icon.Ghost },
}));
