import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TextComponent } from '@/ui/text';
import {
  colors,
  makeStyleSheetFromTheme,
  makeSubThemeTable,
  useSubTheme,
  useTokenSubTheme,
} from '@/ui/theme';

interface LabelWrapperProps {
  label?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** A block of rows on a settings page, with a title above it. */
export const LabelWrapper = observer(
  ({ label, wrapperStyle, children }: PropsWithChildren<LabelWrapperProps>) => {
    const styles = getStyleLabelWrapper(useTokenSubTheme());
    const { title } = useSubTheme(theme);
    return (
      <View style={styles.section}>
        {!!label && (
          <TextComponent
            text={label}
            size="l16"
            weightType="bold"
            height="m"
            position="left"
            color={title}
            style={styles.title}
          />
        )}
        <View style={[styles.block, wrapperStyle]}>{children}</View>
      </View>
    );
  },
);

export const theme = makeSubThemeTable<{ title: string }>(
  { title: colors.primary[90] },
  { title: colors.primary[0] },
);

export const getStyleLabelWrapper = makeStyleSheetFromTheme(({ Surface }) => ({
  section: { gap: 12 },
  title: { paddingHorizontal: 4 },
  block: { borderRadius: 20, backgroundColor: Surface.ShadowSecondary },
}));
