import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { Logo } from '@/api/models/logos';
import { isAndroid, isIOS } from '@/core/config';
import { useAppSelector } from '@/core/store';
import { LogoExtension } from '@/core/wire';
import { selectCompetitorLogoById } from '@/sports-data/logos/selectors';
import { Icon } from '@/ui/icon';
import { useImageRetry } from '@/ui/picture';
import { generateHTMLToDisplayLogo, LOGO_LOST } from '@/ui/svg/logo-page';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { WebView } from '@/ui/web-view';
import { type FoldingSizes, useFoldingStyle } from './collapse';

const EMBLEM_SIZE = { logoBig: 56, logoSmall: 32 } as const;
type EEmblemSize = keyof typeof EMBLEM_SIZE;

interface EmblemProps {
  logo?: Logo | null;
  size: EEmblemSize;
}

/**
 * Returns whether a logo must be drawn by a web view. Phones can't draw remote SVG images themselves, but browsers
 * can.
 */
const needsPage = (extension?: LogoExtension) => extension === LogoExtension.Svg && (isAndroid || isIOS);

/**
 * Shows the logo of a team or player. If the logo can't be loaded, a default emblem is visible until a retry succeeds.
 */
const EmblemPicture = ({
  url,
  extension,
  side,
}: {
  url: string;
  extension?: LogoExtension;
  side: number;
}) => {
  const { tries, hasFailed, reportFailure, reportSuccess } = useImageRetry();
  const square = { width: side, height: side };
  return (
    <View style={styles.clip} pointerEvents="none">
      {hasFailed && <Icon name="Emblem" size={side} style={StyleSheet.absoluteFill} />}
      {needsPage(extension) ? (
        <View key={tries} aria-hidden style={square}>
          <WebView
            source={{ html: generateHTMLToDisplayLogo(url, square) }}
            htmlBodyBgColor="transparent"
            scrollEnabled={false}
            setError={reportFailure}
            renderFailure={undefined}
            onMessage={({ nativeEvent }) =>
              nativeEvent.data === LOGO_LOST ? reportFailure() : reportSuccess()
            }
            style={styles.page}
          />
        </View>
      ) : (
        <Image
          key={tries}
          source={{ uri: url }}
          resizeMode="contain"
          onError={reportFailure}
          onLoad={reportSuccess}
          style={square}
        />
      )}
    </View>
  );
};

const Emblem = memo(({ logo, size }: EmblemProps) => {
  const side = EMBLEM_SIZE[size];
  return logo?.logoUrl ? (
    <EmblemPicture url={logo.logoUrl} extension={logo.extension} side={side} />
  ) : (
    <Icon name="Emblem" size={side} style={styles.clip} />
  );
});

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

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  page: { backgroundColor: 'transparent' },
});
