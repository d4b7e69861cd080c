import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid, SportTabScreenName } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { LiveTablesScreenName } from '@/sports-data/sport-menu/menus';
import { NoDataComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { selectFilterIsTop } from '../../live/selectors';
import { liveContainerActions } from '../../live/slice';
import { lineProviderActions } from '../slice';

/** Each sport's list is a route of its own; the menu's own route is the current one when no sport has a list. */
const LIVE_ROUTES = [LiveTablesScreenName.LiveTables, SportTabScreenName.SportLive];

/** What lifts the filters of the list on the screen. Live events have but one: there may be nothing to lift. */
const useReset = () => {
  const dispatch = useAppDispatch();
  const { currentRoute } = useInject(INavigationServiceTid);
  const isLiveTop = useAppSelector(selectFilterIsTop);

  if (LIVE_ROUTES.some((name) => currentRoute?.name.includes(name))) {
    return isLiveTop ? () => dispatch(liveContainerActions.toggleFilterIsTop()) : undefined;
  }
  return () => dispatch(lineProviderActions.resetLineFilter());
};

/** Stands in a list of live or coming events that has come empty. */
export const EmptyLineComponent = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const reset = useReset();
  return (
    <NoDataComponent
      icon="Search"
      title={get('no events matching your parameters')}
      bottomComponent={
        reset && (
          <Button type="SECONDARY" size="S" text={get('reset')} onPress={reset} style={styles.button} />
        )
      }
    />
  );
});

const styles = StyleSheet.create({ button: { marginTop: 16 } });
