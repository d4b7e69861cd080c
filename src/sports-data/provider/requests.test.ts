import { configProviderActions } from '@/core/config';
import type { EventsRequest } from '../events/requests/events-request';
import type { EventsResult } from '../events/requests/fetch-payload';
import { createTournamentsReq, createTournamentsReqV2 } from '../events/requests/tournaments-request';
import { selectEventById } from '../events/selectors';
import { eventsProviderActions as actions } from '../events/store/slice';
import { commonDataProviderActions } from '../reference/slice';
import { createEvent, startEvents } from './testing/server';

const GENERIC = { GENERIC_SPORT_ENABLED: true };
const NEW = { NEW_EVENTS_ENDPOINT: true };
const TAGS = { ENTITY_TAGS_ENABLED: true };
const params = { includeSubsports: true };

const sports = [
  { id: 105, code: 'Cybersport', name: '', genericSportId: 105 },
  { id: 126, code: 'Cyberfootball', name: '', genericSportId: 105 },
  { id: 100, code: 'Football', name: '' },
];

it.each<[string, object, EventsRequest, typeof params | undefined, object]>([
  ['the children of a generic sport', GENERIC, { sportId: 105 }, params, { sportIds: [105, 126] }],
  ['a generic sport alone', GENERIC, { sportId: 105 }, undefined, { sportId: 105 }],
  ['a sport without children', GENERIC, { sportId: 100 }, params, { sportId: 100 }],
  ['sports with their children', NEW, { sportId: 105 }, undefined, { sportIds: [105, 126], pageSize: 20 }],
  ['a tournament', NEW, { tournamentId: 7, pageSize: 500 }, undefined, { tournamentIds: [7], pageSize: 200 }],
  ['events by their ids', NEW, { ids: [5] }, undefined, { ids: [5] }],
  ['top events by their tag', TAGS, { top: true }, undefined, { tagIds: [3], tagFilterOperation: 'LOOSE' }],
])('sends the right parameters for %s', async (_, FEATURE_FLAGS, reqData, options, request) => {
  const { api, dispatch } = startEvents();
  const getEvents = jest.fn();
  Object.assign(api, { getEvents, getEventsV2: getEvents });
  await dispatch(configProviderActions.setConfig({ config: { FEATURE_FLAGS } }));
  const entries = { sports: { items: sports }, entityTags: { items: [{ id: 3, name: 'TOP' }] } };
  await dispatch(commonDataProviderActions.setCommonDataEntriesV2({ entries }));
  await dispatch(actions.fetchEvents({ reqData, params: options }));
  expect(getEvents.mock.calls[0][0]).toEqual({ ...request, locale: 'en' });
});

it('waits for the tag of top events before it requests them', async () => {
  const { api, dispatch } = startEvents();
  api.getEvents.mockResolvedValue({ data: { items: [] } });
  await dispatch(configProviderActions.setConfig({ config: { FEATURE_FLAGS: TAGS } }));
  await dispatch(actions.fetchEvents({ reqData: { top: true } }));
  expect(api.getEvents).not.toHaveBeenCalled();
  const entries = { entityTags: { items: [{ id: 3, name: 'TOP' }] } };
  await dispatch(commonDataProviderActions.setCommonDataEntriesV2({ entries }));
  expect(api.getEvents.mock.calls[0][0]).toMatchObject({ tagIds: [3] });
});

it('loads all pages of a list, after the first one with as many events as possible, and each event once', async () => {
  const { api, dispatch, state } = startEvents();
  const pages: Record<string, [ids: number[], next?: string]> = {
    first: [[1, 2], 'a'],
    a: [[2, 3], 'b'],
    b: [[4], 'a'],
  };
  const getEventsV2 = jest.fn(async ({ pageKey = 'first' }: EventsRequest) => {
    const [ids, paginationKeyForward] = pages[pageKey ?? ''] ?? [[]];
    return { data: { items: ids.map((id) => createEvent({ id })), paginationKeyForward } };
  });
  Object.assign(api, { getEventsV2 });
  await dispatch(configProviderActions.setConfig({ config: { FEATURE_FLAGS: NEW } }));
  const listed: number[][] = [];
  const onSuccess = ({ resData }: EventsResult) => {
    listed.push(resData.items.map(({ id }) => id));
    return { type: 'heard' };
  };
  await dispatch(actions.fetchEvents({ reqData: { live: true }, sideEffects: { onSuccess } }));
  await new Promise(setImmediate);
  expect(listed).toEqual([[1, 2, 3, 4]]);
  expect(getEventsV2.mock.calls.map(([{ pageSize }]) => pageSize)).toEqual([20, 200, 200]);
  expect(selectEventById(state(), 4)).toBeDefined();
});

it('sends the right parameters to both endpoints for tournaments', () => {
  const request = {
    sportId: 1,
    sportIds: [2],
    tagIds: [1, 2],
    tournamentTagIds: [2, 3],
    eventLiveliness: true,
  };
  expect(createTournamentsReq({ ...request, top: true }, true)).toEqual({
    sportId: 1,
    tagIds: [2, 3, 1],
    eventLiveliness: 'LIVE',
    includeSubsports: true,
    top: true,
  });
  expect(createTournamentsReqV2({ ...request, top: true }, false, 9, 'en')).toEqual({
    sportIds: [2, 1],
    tournamentTagIds: [2, 3, 1, 9],
    tournamentTagFilterOperation: 'LOOSE',
    eventLiveliness: true,
    pageSize: 20,
    locale: 'en',
  });
  expect(createTournamentsReqV2({ eventLiveliness: 'ALL', pageSize: 500 }, false, null, 'en')).toEqual({
    pageSize: 500,
    locale: 'en',
  });
});
