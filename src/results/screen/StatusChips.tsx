import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Filter } from '@/ui/controls/chips';
import { ScrollingRow } from '@/ui/scrolling-row';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

const LABELS = ['all', 'live', 'ended'] as const satisfies TextKey[];

interface StatusChipsProps<Value> {
  /** The status that each chip selects: all, live or ended matches. */
  values: Record<(typeof LABELS)[number], Value>;
  current: Value;
  choose: (value: Value) => void;
}

export const StatusChips = observer(<Value,>({ values, current, choose }: StatusChipsProps<Value>) => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStyleResultFilters(useTokenSubTheme());
  return (
    <ScrollingRow style={styles.row} contentContainerStyle={styles.chips}>
      {LABELS.map((label) => (
        <Filter
          key={label}
          title={get(label)}
          isActive={values[label] === current}
          onPress={() => choose(values[label])}
        />
      ))}
    </ScrollingRow>
  );
});

const getStyleResultFilters = makeStyleSheetFromTheme(({ Divider, Surface }) => ({
  row: {
    flexGrow: 0,
    borderBottomWidth: 1,
    borderBottomColor: Divider.Primary,
    backgroundColor: Surface.BgPrimary,
  },
  chips: { gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
}));
