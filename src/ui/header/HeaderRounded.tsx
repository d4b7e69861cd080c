import { useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { HomeNavigatorScreenName, SportTabScreenName } from '@/core/navigation';
import { EShadowViewTypes, ShadowView } from '@/ui/shadow';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { TopBar } from './TopBar';

type HeaderRoundedProps = PropsWithChildren<{
  /** The title for screen readers and the browser's window, if the page itself doesn't show a title. */
  title?: string;
  gradient?: readonly [ColorValue, ColorValue, ...ColorValue[]];
}>;

// Where the gradient in the header's background starts and ends, as fractions of the header's width and height.
const start = { x: 0.33, y: 0.03 };
const end = { x: 0.67, y: 0.97 };

/** Screens with the matches of one tournament. Their top bar has a back button. */
const TOURNAMENT_ROUTES: string[] = [
  SportTabScreenName.LineEventsList,
  HomeNavigatorScreenName.HomeLineEventsList,
];

/**
 * A header with rounded lower corners. It contains the top bar, and below it the controls that the screen passes as
 * children.
 */
export const HeaderRounded = observer(({ title, gradient, children }: HeaderRoundedProps) => {
  const { insets } = useInject(ILayoutServiceTid);
  const { name } = useRoute();
  const themed = getStyleHeaderRounded(useTokenSubTheme());
  const inset = { paddingTop: insets.top };

  const content = (
    <>
      <TopBar title={title} back={TOURNAMENT_ROUTES.includes(name)} />
      {children}
    </>
  );
  return (
    <View style={styles.above}>
      <ShadowView type={EShadowViewTypes.Elevation8ptCards} extraStyles={styles.shadow}>
        {gradient ? (
          <LinearGradient colors={gradient} start={start} end={end} style={[styles.gradient, inset]}>
            {content}
          </LinearGradient>
        ) : (
          <View style={[themed.block, inset]}>{content}</View>
        )}
      </ShadowView>
    </View>
  );
});

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  shadow: { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  gradient: { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
});

const getStyleHeaderRounded = makeStyleSheetFromTheme(({ Surface }) => ({
  block: {
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: Surface.BgSecondary,
  },
}));
