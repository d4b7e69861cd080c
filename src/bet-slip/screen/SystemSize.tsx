import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Filter } from '@/ui/controls/chips';
import { ScrollingRow } from '@/ui/scrolling-row';
import { selectCountSystemCombinations } from '../selectors/outcomes';
import { selectSystemSize } from '../selectors/slip';
import { basketProviderActions } from '../state/slice';
import { BASKET_FOOTER_CONSTANTS } from './footer-rows';

/** Lets the user choose how many outcomes each bet of the system combines. */
export const SystemSize = () => {
  const dispatch = useAppDispatch();
  const options = useAppSelector(selectCountSystemCombinations);
  const size = useAppSelector(selectSystemSize);
  if (options.length === 0) return null;
  return (
    <ScrollingRow style={styles.row} contentContainerStyle={styles.chips}>
      {options.map(({ value, outcomesLength }) => (
        <Filter
          key={value}
          title={`${value}/${outcomesLength}`}
          isActive={value === size}
          onPress={() => dispatch(basketProviderActions.setSystemSize(value))}
        />
      ))}
    </ScrollingRow>
  );
};

const styles = StyleSheet.create({
  row: { flexGrow: 0, height: BASKET_FOOTER_CONSTANTS.systemHeight },
  chips: { alignItems: 'flex-end', gap: 8, paddingHorizontal: 16 },
});
