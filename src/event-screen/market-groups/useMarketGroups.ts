import { useEffect } from 'react';
import type { MarketGroupDefinition } from '@/api/models/markets';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectMarketGroupsByEvent, selectMarketGroupsByEventV4 } from '@/sports-data/outcomes/selectors';
import { getSelectedOutcomesGroupId } from '@/sports-data/sport-menu/selectors';
import { headerSportsMenuContainerActions } from '@/sports-data/sport-menu/slice';

/**
 * Returns the groups of an event's markets, such as "Goals", and the id of the selected group. Without a selected
 * group, the page shows all markets.
 */
export const useMarketGroups = (eventId: number) => {
  const dispatch = useAppDispatch();
  const { reportEvent } = useInject(IAppMetricaServiceTid);
  const hasVirtualCategories =
    globalConfig.FEATURE_FLAGS.NEW_OUTCOMES_STRUCT_ENABLED || globalConfig.FEATURE_FLAGS.NEW_OUTCOMES_ENABLED;
  const selectGroups = hasVirtualCategories ? selectMarketGroupsByEventV4 : selectMarketGroupsByEvent;
  const groups = useAppSelector((state) => selectGroups(state, eventId));
  const chosenId = useAppSelector((state) => getSelectedOutcomesGroupId(state, eventId));

  const setGroup = (marketGroup: MarketGroupDefinition | null) =>
    dispatch(headerSportsMenuContainerActions.setSelectedOutcomesGroup({ eventId, marketGroup }));

  const isGone = chosenId !== undefined && !groups.some(({ id }) => id === chosenId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only run when the group disappears
  useEffect(() => {
    if (isGone) setGroup(null);
  }, [isGone]);

  const choose = (marketGroup: MarketGroupDefinition | null) => {
    void reportEvent(EAPP_METRICA_EVENTS.SET_MARKET_GROUPS_FILTER, { marketGroup });
    setGroup(marketGroup);
  };
  return { groups, chosenId, choose };
};
