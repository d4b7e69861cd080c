import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { STYLE_TOP_BAR_HEIGHT } from './top-bar-config';

interface NavBarProps {
  leftComponent?: ReactNode;
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  /**
   * `background` adds a background colour, and `line` a line at the bottom. Both have no effect if the feature flag
   * `NAVIGATION_REWORK` is on.
   */
  background?: boolean;
  line?: boolean;
}

/** The row at the top of a screen: a title with room for buttons on both sides. */
export const NavBar = observer(
  ({ leftComponent, centerComponent, rightComponent, background, line }: NavBarProps) => {
    const older = getStyleNavBar(useTokenSubTheme());
    if (globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK) {
      return (
        <View style={[styles.row, styles.reworkedRow]}>
          <View style={styles.side}>{leftComponent}</View>
          {!!centerComponent && <View style={styles.center}>{centerComponent}</View>}
          <View style={[styles.side, styles.end]}>{rightComponent}</View>
        </View>
      );
    }
    return (
      <View style={[styles.row, styles.olderRow, background && older.background, line && older.line]}>
        {!!centerComponent && <View style={styles.behind}>{centerComponent}</View>}
        {leftComponent}
        {rightComponent}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: STYLE_TOP_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  reworkedRow: { paddingHorizontal: 16 },
  side: { minWidth: 34 },
  end: { alignItems: 'flex-end' },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  olderRow: { paddingVertical: 10, paddingHorizontal: 8 },
  behind: { position: 'absolute', left: 36, right: 36, alignItems: 'center' },
});

const getStyleNavBar = makeStyleSheetFromTheme(({ Surface, Divider }) => ({
  background: { backgroundColor: Surface.BgSecondary },
  line: { borderBottomWidth: 1, borderBottomColor: Divider.Up },
}));
