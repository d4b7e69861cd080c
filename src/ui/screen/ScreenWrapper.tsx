import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

type ScreenWrapperProps = PropsWithChildren<{
  scroll?: boolean;
  /** Adds a margin on the left and right. */
  container?: boolean;
}>;

/** The body of a screen with the secondary background colour. */
export const ScreenWrapper = observer(({ scroll, container, children }: ScreenWrapperProps) => {
  const styles = getStyleScreenWrapper(useTokenSubTheme());
  const sides = container && layout.sides;
  if (!scroll) return <View style={[styles.frame, layout.ends, sides]}>{children}</View>;
  return (
    <View style={styles.frame}>
      <ScrollView
        style={layout.scroll}
        contentContainerStyle={sides}
        bounces={false}
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
    </View>
  );
});

const layout = StyleSheet.create({
  scroll: { width: '100%' },
  ends: { paddingTop: 10, paddingBottom: 17 },
  sides: { paddingHorizontal: 16 },
});

const getStyleScreenWrapper = makeStyleSheetFromTheme(({ Surface }) => ({
  frame: { flex: 1, width: '100%', backgroundColor: Surface.BgSecondary },
}));
