import { observer } from 'mobx-react-lite';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import { selectCompetitorLogoById } from '@/sports-data/logos/selectors';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { type EEmblemSize, Emblem } from './Emblem';
import { type FoldingSizes, useFoldingStyle } from './useFoldingStyle';

const frames: Record<EEmblemSize, FoldingSizes> = {
  logoBig: { width: [64, 52], height: [64, 52], borderRadius: [16, 12] },
  logoSmall: { width: [32, 24], height: [32, 24], borderRadius: [10, 8] },
};

/**
 * The size of a competitor's logo is multiplied by these factors, so that the logo fits into its frame. The first
 * factor is for the expanded header of the event page, the second one for the collapsed header.
 */
const pictures: Record<EEmblemSize, FoldingSizes> = {
  logoBig: { scale: [1, 44 / 56] },
  logoSmall: { scale: [24 / 32, 18 / 32] },
};

interface CompetitorEmblemProps {
  /** The team or player whose logo is shown. In tennis doubles, this is the first player of the pair. */
  competitorId?: number;
  size: EEmblemSize;
}

export const CompetitorEmblem = observer(({ competitorId = 0, size }: CompetitorEmblemProps) => {
  const styles = getStyleCompetitorEmblem(useTokenSubTheme());
  const logo = useAppSelector((state) => selectCompetitorLogoById(state, competitorId)?.logo);
  return (
    <Animated.View style={[styles.frame, useFoldingStyle(frames[size])]}>
      <Animated.View style={useFoldingStyle(pictures[size])}>
        <Emblem logo={logo} size={size} />
      </Animated.View>
    </Animated.View>
  );
});

const getStyleCompetitorEmblem = makeStyleSheetFromTheme(({ Surface, Divider }) => ({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Divider.TransparentSecondary,
    backgroundColor: Surface.TransparentPrimary,
  },
}));
