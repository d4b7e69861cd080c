import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Filter } from '@/ui/controls/chips';
import { ScrollingRow } from '@/ui/scrolling-row';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { FiltersGroupByTimeDic, INITIAL_FILTER_PERIOD_ID, type TimeChip } from '../period';

interface FilterGroupByTimeProps {
  onPressTop?: () => void;
  topState?: boolean;
  /** Called when the user selects another period in which the listed events start, such as the next two hours. */
  onPressTime?: (chip: TimeChip) => void;
  /** The id of the selected period in which the listed events start. */
  activeFilter?: string;
  styleProps?: StyleProp<ViewStyle>;
}

export const FilterGroupByTime = observer(
  ({ onPressTop, topState = false, onPressTime, activeFilter, styleProps }: FilterGroupByTimeProps) => {
    const { get } = useInject(ILocalizationServiceTid);
    const themed = getStyleFilterGroupByTime(useTokenSubTheme());
    return (
      <View style={[styles.row, styleProps]}>
        <Filter isActive={topState} onPress={onPressTop} />
        <View style={themed.divider} />
        <ScrollingRow bounces={false} contentContainerStyle={styles.chips}>
          {FiltersGroupByTimeDic.map((chip) => {
            const { id, label } = chip;
            const isActive = id === activeFilter;
            return (
              <Filter
                key={id}
                isActive={isActive}
                title={id === INITIAL_FILTER_PERIOD_ID ? get('all') : get('hours short', { label })}
                onPress={() => !isActive && onPressTime?.(chip)}
              />
            );
          })}
        </ScrollingRow>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  chips: { gap: 8, paddingRight: 12 },
});

const getStyleFilterGroupByTime = makeStyleSheetFromTheme(({ Divider }) => ({
  divider: { width: 1, height: 16, marginHorizontal: 8, backgroundColor: Divider.Primary },
}));
