import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { EShadowViewTypes, ShadowView } from '@/ui/shadow';
import { useTokenSubTheme } from '@/ui/theme';

const RADIUS = 12;
const HALF_GAP = 4;
/**
 * Each row of a card with markets has a background with a shadow. To hide the shadow between two rows, the background
 * extends this far beyond the row and is cut off at the row's edge.
 */
const MAX_SHADOW_SIZE = 16;

/**
 * For browsers: cuts off odds that are too wide for an enlarged page. Otherwise, the whole list could scroll sideways, for
 * example when a screen reader moves to such an odd, and users couldn't scroll it back. Phones ignore this style.
 */
const WITHIN_LIST: object = { overflowX: 'clip' };

type PanelProps = PropsWithChildren<{ isTop?: boolean; isBottom?: boolean }>;

/**
 * A row of a card with markets. Cards are divided into rows, because the list draws only visible rows. All rows
 * together look like one card.
 */
export const Panel = observer(({ isTop = false, isBottom = false, children }: PanelProps) => (
  <View style={[styles.piece, isTop && styles.top, isBottom && styles.bottom]}>
    <View style={styles.background}>
      <ShadowView
        type={EShadowViewTypes.Elevation8ptCards}
        extraStyles={[
          styles.card,
          { backgroundColor: useTokenSubTheme().Surface.BgSecondary },
          isTop && styles.cardTop,
          isBottom && styles.cardBottom,
        ]}
      />
    </View>
    {children}
  </View>
));

const styles = StyleSheet.create({
  piece: { paddingHorizontal: 8, ...WITHIN_LIST },
  // Only cut off the background, not the whole row. Otherwise, browsers may scroll the content inside the row by some
  // pixels, for example when a screen reader moves to an odd.
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  top: { paddingTop: HALF_GAP },
  bottom: { paddingBottom: HALF_GAP + 4 },
  card: { position: 'absolute', left: 8, right: 8, top: -MAX_SHADOW_SIZE, bottom: -MAX_SHADOW_SIZE },
  cardTop: { top: HALF_GAP, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  cardBottom: { bottom: HALF_GAP, borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
});
