import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Filter } from '@/ui/controls/chips';
import { ScrollingRow } from '@/ui/scrolling-row';
import { useTokenSubTheme } from '@/ui/theme';
import { DatePickerFilterSelect } from './DatePickerFilterSelect';

interface FilterGroupMyBetsProps<Id> {
  selectOptions?: readonly { id: Id; translationLabel: TextKey }[];
  activeId: Id;
  /** Selects an option, such as "Won". Also called if this option is already selected. */
  onPress: (id: Id) => void;
}

/** Filters for settled bets: a button that selects a day, and a row of options such as "Won". */
export const FilterGroupMyBets = observer(
  <Id extends string>({ selectOptions = [], activeId, onPress }: FilterGroupMyBetsProps<Id>) => {
    const { get } = useInject(ILocalizationServiceTid);
    const { Divider } = useTokenSubTheme();
    return (
      <View style={styles.group}>
        <DatePickerFilterSelect />
        <View style={[styles.divider, { backgroundColor: Divider.Primary }]} />
        <ScrollingRow contentContainerStyle={styles.options}>
          {selectOptions.map(({ id, translationLabel }) => (
            <Filter
              key={id}
              title={get(translationLabel)}
              isActive={id === activeId}
              onPress={() => onPress(id)}
            />
          ))}
        </ScrollingRow>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', paddingTop: 4, paddingLeft: 12, paddingBottom: 12 },
  divider: { width: 1, height: 12, marginLeft: 6 },
  options: { gap: 6, paddingLeft: 6, paddingRight: 12 },
});
