import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { enumIncludes } from '@/core/utils/values';
import { BetSaveAny } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ETabsType, type TabEntry, Tabs, TabsVM } from '@/ui/controls/tabs';
import { TextComponent } from '@/ui/text';
import { selectCoefficientStatusOnChanged } from '../selectors/slip';
import { basketProviderActions } from '../state/slice';

const BASKET_SETTINGS_ACTION: readonly TabEntry[] = [
  { id: BetSaveAny.Never, translationLabel: 'never' },
  { id: BetSaveAny.Partly, translationLabel: 'up' },
  { id: BetSaveAny.Always, translationLabel: 'always' },
];

/** Lets the user choose whether a bet is still placed if its odds have changed. */
export const OddsChanged = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const current = useAppSelector(selectCoefficientStatusOnChanged);
  const vm = useMemo(
    () =>
      new TabsVM(BASKET_SETTINGS_ACTION, current, (status) => {
        if (enumIncludes(BetSaveAny, status)) {
          dispatch(basketProviderActions.setCoefficientStatusOnChanged({ status }));
        }
      }),
    [current, dispatch],
  );
  return (
    <View style={styles.block}>
      <TextComponent
        text={get('accept modified odds')}
        size="m14"
        weightType="semibold"
        height="m"
        position="left"
      />
      <Tabs type={ETabsType.SEGMENTED} vm={vm} />
    </View>
  );
});

const styles = StyleSheet.create({ block: { gap: 12, padding: 16 } });
