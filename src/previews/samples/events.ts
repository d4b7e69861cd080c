import type { Event } from '@/api/models/events';
import type { Tournament } from '@/api/models/tournaments';
import { EventStatus } from '@/core/wire';

export const FOOTBALL = 100;

export const upcomingEvent: Event = {
  id: 727846,
  eventDate: '2026-12-23T18:00:00Z',
  live: false,
  status: EventStatus.Open,
  groupId: 1,
  tournament: {
    id: 715,
    name: 'Товарищеские матчи',
    sportId: FOOTBALL,
    groupId: 1,
    countryId: 1,
    top: false,
  },
  competitors: [
    { id: 1, name: 'Казахстан', sportId: FOOTBALL, countryId: 1 },
    { id: 2, name: 'Узбекистан', sportId: FOOTBALL, countryId: 2 },
  ],
  homeCompetitorIds: [1],
  probabilities: null,
  outcomesCount: 0,
  statistics: null,
  top: false,
};

export const liveEvent: Event = {
  ...upcomingEvent,
  id: 727847,
  live: true,
  status: EventStatus.Trading,
  statusUpdatedAt: '2026-12-23T18:00:00Z',
  eventType: { id: 0, code: '', name: '' },
  // This name is very long, so that the preview shows how the app shortens it.
  tournament: {
    ...upcomingEvent.tournament,
    name: 'Международный турнир с очень длинным названием '.repeat(8).trim(),
  },
  competitors: [
    { id: 1, name: 'Первая команда', sportId: FOOTBALL, countryId: 1 },
    { id: 2, name: 'Вторая команда', sportId: FOOTBALL, countryId: 2 },
  ],
  probabilities: { eventId: 727847, version: 1, timestamp: 0, markets: [] },
  statistics: [
    { code: 'score', value: '2:3' },
    { code: 'current_time', value: '176:30' },
    { code: 'scores_by_periods', value: '0:1, 2:2' },
    { code: 'add_minutes', value: '' },
    { code: 'match_phase', value: '3' },
    { code: 'team1_red_cards', value: '0' },
    { code: 'team2_red_cards', value: '0' },
    { code: 'current_ct_team', value: '' },
    { code: 'current_time_in_period', value: '' },
  ],
};

export const tournament: Tournament = {
  id: 715,
  name: 'Казахстан. Премьер-лига',
  sportId: FOOTBALL,
  groupId: 1,
  countryId: 1,
  top: false,
  tags: null,
  lineEventCount: 0,
  liveEventCount: 3,
  totalEventCount: 3,
};
