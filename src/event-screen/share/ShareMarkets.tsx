import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { formatOdd } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { BorderGradientVolume } from '@/ui/buttons';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import type { SharedOutcome } from './shared-outcomes';

const OddCell = observer(({ outcome: { title, line, odd } }: { outcome: SharedOutcome }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStyleShareMarkets(useTokenSubTheme());
  return (
    <View style={styles.cell}>
      <BorderGradientVolume borderRadius={RADIUS}>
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
export const ShareMarkets = observer(({ title, activeOutcomes }: ShareMarketsProps) => {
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

const RADIUS = 8;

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
    borderRadius: RADIUS,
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
