import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { BetType } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { CheckboxGroup } from '@/ui/controls/checkbox';
import { betTypeNames } from '../card/vocabulary';
import { selectBetsHistoryBetsTypes } from '../data/selectors';
import { betsHistoryProviderActions } from '../data/slice';

const ROWS = [BetType.Ordinar, BetType.Express, BetType.System];

/** Checkboxes that filter the list of bets by type, such as single bets. */
export const BetsTypes = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(selectBetsHistoryBetsTypes);
  return (
    <CheckboxGroup
      title={get('bets types')}
      elements={ROWS.map((value) => ({ value, label: get(betTypeNames[value]) }))}
      checked={chosen ?? []}
      onPress={(types) => dispatch(betsHistoryProviderActions.setFilterBetsTypes(types))}
      container
      containerStyle={styles.group}
      checkboxStyle={styles.row}
    />
  );
});

const styles = StyleSheet.create({
  group: { paddingBottom: 20 },
  row: { justifyContent: 'flex-start', paddingVertical: 13 },
});
