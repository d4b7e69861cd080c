import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CompletionStatus } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Filter } from '@/ui/controls/chips';
import { ScrollingRow } from '@/ui/scrolling-row';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { byEndpoint } from '../by-endpoint';
import { selectEventResultsFilterCompletionStatus } from '../day-in-pages/selectors';
import { actions } from '../day-in-pages/slice';
import { selectResultsFilter } from '../filters/selectors';
import { EResultFilter, resultsFiltersContainerActions } from '../filters/slice';

const LABELS = ['all', 'live', 'ended'] as const satisfies TextKey[];

interface StatusChipsProps<Value> {
  /** The status that each chip selects: all, live or ended matches. */
  values: Record<(typeof LABELS)[number], Value>;
  current: Value;
  choose: (value: Value) => void;
}

const StatusChips = observer(<Value,>({ values, current, choose }: StatusChipsProps<Value>) => {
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

const OlderResultFilters = () => {
  const dispatch = useAppDispatch();
  return (
    <StatusChips<EResultFilter>
      values={{ all: EResultFilter.ALL, live: EResultFilter.LIVE, ended: EResultFilter.ENDED }}
      current={useAppSelector(selectResultsFilter)}
      choose={(filter) => dispatch(resultsFiltersContainerActions.setResultsFilter({ filter }))}
    />
  );
};

const NewerResultFilters = () => {
  const dispatch = useAppDispatch();
  return (
    <StatusChips<CompletionStatus | undefined>
      values={{ all: undefined, live: CompletionStatus.Live, ended: CompletionStatus.Ended }}
      current={useAppSelector(selectEventResultsFilterCompletionStatus)}
      choose={(completionStatus) => dispatch(actions.setFilters({ filters: { completionStatus } }))}
    />
  );
};

export const ResultFilters = byEndpoint(OlderResultFilters, NewerResultFilters);

const getStyleResultFilters = makeStyleSheetFromTheme(({ Divider, Surface }) => ({
  row: {
    flexGrow: 0,
    borderBottomWidth: 1,
    borderBottomColor: Divider.Primary,
    backgroundColor: Surface.BgPrimary,
  },
  chips: { gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
}));
