import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { formatOdd } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import type { HotProbabilityMarketType } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { BorderGradientVolume } from '@/ui/buttons';
import { Icon } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { fonts, GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { CaptureArea } from './CaptureArea';
import { IShareEventServiceTid } from './share-event-service';
import type { SharedOutcome } from './shared-outcomes';

const ODD_RADIUS = 8;

const OddCell = observer(({ outcome: { title, line, odd } }: { outcome: SharedOutcome }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStyleShareMarkets(useTokenSubTheme());
  return (
    <View style={styles.cell}>
      <BorderGradientVolume borderRadius={ODD_RADIUS}>
        <View style={styles.outcome}>
          <Text numberOfLines={1} style={[styles.label, styles.name]}>
            {get(...title)}
          </Text>
          {!!line && <Text style={styles.label}>({line})</Text>}
          <Text style={styles.odd}>{formatOdd(odd || '-')}</Text>
        </View>
      </BorderGradientVolume>
    </View>
  );
});

interface ShareMarketsProps {
  title?: TextKey;
  activeOutcomes: readonly SharedOutcome[];
}

/** The odds at the bottom of the image that the app creates when the user shares a match. */
const ShareMarkets = observer(({ title, activeOutcomes }: ShareMarketsProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStyleShareMarkets(useTokenSubTheme());
  return (
    <View style={styles.block}>
      {title && <Text style={styles.title}>{get(title)}</Text>}
      <View style={styles.cells}>
        {activeOutcomes.map((outcome) => (
          <OddCell key={`${outcome.title[0]} ${outcome.title[1]?.num}`} outcome={outcome} />
        ))}
      </View>
    </View>
  );
});

const OUTCOME_CATEGORY_NAME: Partial<Record<HotProbabilityMarketType, TextKey>> = {
  MATCH_WINNER_X3: 'outcome full',
  MATCH_WINNER_X2: 'outcome full',
  MATCH_WINNER_X2_WITH_OT: 'outcome full',
  DOUBLE_CHANCE: 'double chance full',
  HANDICAP: 'handicap full',
  HANDICAP_WITH_OT: 'handicap with OT full',
  TOTAL: 'total',
  TOTAL_WITH_OT: 'total with OT full',
};

/** Darkens the sport's colour, as on the event's page, so that white text is readable. */
const veil = ['rgba(0, 0, 0, 0.18)', 'rgba(0, 0, 0, 0.36)'] as const;

const RADIUS = 16;
export const BANNER_HEIGHT = 180;

interface ShareImageProps {
  /** The user shares an image of the event with the odds of this market, such as "Total". */
  activeOutcomeIndex?: HotProbabilityMarketType;
  activeOutcomes?: readonly SharedOutcome[];
  /** The colour of the event's sport. */
  backgroundColor?: string;
  tournamentName: string;
  /**
   * The competitors and the score. Only shown if the app has no screenshot of the header of the event's page, for
   * example because the header was collapsed.
   */
  children: ReactNode;
}

/** Shows the picture of a match that the user is about to share, with its teams and odds. */
export const ShareImage = observer(
  ({ activeOutcomeIndex, activeOutcomes, backgroundColor, tournamentName, children }: ShareImageProps) => {
    const { uriSavedImage, viewShotSavedImageRef } = useInject(IShareEventServiceTid);
    const styles = getStyleShareImage(useTokenSubTheme());
    return (
      <ShadowView type="Elevation16pt" extraStyles={styles.frame}>
        <CaptureArea area={viewShotSavedImageRef} style={styles.frame}>
          {!!backgroundColor && (
            <View style={[styles.ground, { backgroundColor }, !!activeOutcomes && styles.aboveCorners]}>
              <LinearGradient colors={veil} style={StyleSheet.absoluteFill} />
            </View>
          )}
          <View style={styles.header}>
            <View style={styles.badge}>
              <Icon name="Logo" />
            </View>
            <Text style={styles.tournament}>{tournamentName}</Text>
          </View>
          {uriSavedImage ? (
            <Image source={{ uri: uriSavedImage }} resizeMode="contain" style={styles.banner} />
          ) : (
            children
          )}
          {activeOutcomeIndex && activeOutcomes && (
            <ShareMarkets title={OUTCOME_CATEGORY_NAME[activeOutcomeIndex]} activeOutcomes={activeOutcomes} />
          )}
        </CaptureArea>
      </ShadowView>
    );
  },
);

const getStyleShareMarkets = makeStyleSheetFromTheme(({ Surface, Content }) => ({
  block: {
    gap: 8,
    padding: 8,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: Surface.BgPrimaryElevation,
  },
  title: { fontSize: fonts.size.xxs, lineHeight: 12, fontWeight: fonts.weight.bold, color: Content.Primary },
  cells: { flexDirection: 'row', gap: 4 },
  cell: { flex: 1 },
  outcome: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 8,
    borderRadius: ODD_RADIUS,
    backgroundColor: Surface.ShadowPrimary,
  },
  label: { fontSize: 9, fontWeight: fonts.weight.normal, color: Content.Secondary },
  name: { flexShrink: 1 },
  odd: {
    marginLeft: 'auto',
    fontSize: fonts.size.xs,
    fontWeight: fonts.weight.bold,
    fontVariant: ['tabular-nums'],
    color: Content.Primary,
  },
}));

const getStyleShareImage = makeStyleSheetFromTheme(({ Surface, Content, Divider }) => ({
  frame: { borderRadius: RADIUS },
  ground: { ...StyleSheet.absoluteFill, borderRadius: RADIUS, overflow: 'hidden' },
  // If the shared image has a box with odds at its bottom, end the image's coloured background above the rounded
  // corners of this box. Otherwise, a thin coloured line would be visible around them.
  aboveCorners: { bottom: RADIUS },
  header: {
    alignItems: 'center',
    gap: 2,
    paddingTop: 4,
    paddingBottom: 3,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderBottomWidth: 1,
    borderBottomColor: Divider.TransparentSecondary,
    backgroundColor: Surface.TransparentSecondary,
  },
  badge: {
    height: 16,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: GlobalColors.$Base[90],
  },
  tournament: {
    marginHorizontal: 12,
    marginVertical: 4,
    textAlign: 'center',
    fontSize: 8,
    lineHeight: 12,
    fontWeight: fonts.weight.bold,
    color: Content.PermanentWhite,
  },
  banner: { height: BANNER_HEIGHT },
}));
