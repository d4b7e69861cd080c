import dayjs from 'dayjs';
import type { EventResult } from '@/api/models/results';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { call, select } from '@/core/store/effects';
import { selectCurrentLangCode } from '@/localization/languages';
import { nextTask } from '@/platform/next-task';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';
import { selectChildrenSportMap } from '@/sports-data/reference/selectors';
import { type GroupedResults, groupResultsBySportAndTournament } from '../groups/grouping';
import { getEventResults, getEventResultsV2 } from '../server/requests';
import { MIN_PAGE_SIZE } from '../server/values';
import { selectResultsDay, selectResultsFilterDate } from './selectors';
import type { ResultsQuestion } from './slice';

export type ChildrenBySport = ReturnType<typeof selectChildrenSportMap>;

/** Files the results of each generic sport's children under it: so they are counted, and so its tab shows them. */
const fileResults = (
  items: readonly EventResult[],
  sportIds: readonly number[],
  childrenBySport: ChildrenBySport,
): GroupedResults => {
  const genericSports = new Map(
    sportIds.flatMap((id) => (childrenBySport[id] ?? []).map((child) => [child, id] as const)),
  );
  const bySport = new Map<number, EventResult[]>();
  for (const item of items) {
    const id = genericSports.get(item.tournament.sportId) ?? item.tournament.sportId;
    const filed = bySport.get(id);
    if (filed) filed.push(item);
    else bySport.set(id, [item]);
  }
  const parts = [...bySport].map(([id, results]) => groupResultsBySportAndTournament(results, id));
  // Frozen, or the store would look through all that is in it.
  return Object.freeze(Object.assign({}, ...parts));
};

export interface ResultsAnswer {
  items: EventResult[];
  groupedResults: GroupedResults;
  isInPages: boolean;
  /** Of the page that follows. Without one, that's all. */
  paginationKey: string | null;
}

const union = (ids: readonly number[]) => [...new Set(ids)];

/** Children take the place of their generic sport. */
const nameSports = (sports: number | readonly number[], childrenBySport: ChildrenBySport) => {
  if (typeof sports !== 'number')
    return { sportIds: union(sports.flatMap((id) => childrenBySport[id] ?? id)) };
  const children = childrenBySport[sports] ?? [];
  return children.length > 0 ? { sportIds: children } : { sportId: sports };
};

/** A step for workflows: what the chosen day has of the sports, or a page of it where the endpoint gives pages. */
export function* askForResults(sports: number | readonly number[], reqData: ResultsQuestion['reqData']) {
  const isInPages = yield* call(isFeatureFlagEnabledSaga, 'NEW_RESULTS_ENDPOINT');
  const hasGenericSports = yield* call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
  const allChildren = yield* select(selectChildrenSportMap);
  const children = hasGenericSports ? allChildren : {};
  const date = yield* select(selectResultsFilterDate);
  const day = yield* select(selectResultsDay);
  const locale = yield* select(selectCurrentLangCode);
  // Pages of one sport have its children's results too, whether or not these are filed under it.
  const named =
    isInPages && typeof sports === 'number'
      ? { sportIds: union([sports, ...(allChildren[sports] ?? [])]) }
      : nameSports(sports, children);
  const question = { ...reqData, sportId: undefined, sportIds: undefined, ...named, locale };
  const answer = yield* isInPages
    ? call(getEventResultsV2, { pageSize: MIN_PAGE_SIZE, ...question, ...day })
    : call(getEventResults, { ...question, date: dayjs(date).format(DATE_FORMAT) });
  // A whole day at once: the device draws between the steps.
  yield call(nextTask);
  const groupedResults = fileResults(answer.items, [sports].flat(), children);
  yield call(nextTask);
  const paginationKey = answer.paginationKey ?? answer.paginationKeyForward ?? null;
  return { items: answer.items, groupedResults, isInPages, paginationKey } satisfies ResultsAnswer;
}
