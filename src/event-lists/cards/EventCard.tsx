import { memo } from 'react';
import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { selectEventById } from '@/sports-data/events/selectors';
import type { HotMarketCell } from '@/sports-data/vocabulary';
import { EventCardCompact } from './EventCardCompact';
import { EventCardLive } from './EventCardLive';

/** One line, or the taller card in which a live event has room for its score and all of its status. */
const EVENT_CARD = { EventCardCompact, EventCardLive };

interface EventCardProps {
  eventId: number;
  currentCard: keyof typeof EVENT_CARD;
  /** The odds that the list shows of each event. */
  eventCardData: readonly HotMarketCell[];
  onPress: (eventId: number, isLive: boolean) => void;
  /** Tells the day too, where the list doesn't. */
  isHomePage?: boolean;
}

/** What a card shows beside the odds, which move more often than all this. */
const toShown = (event?: Event) => event && { ...event, probabilities: undefined };

const isEqualButForOdds = (previous?: Event, next?: Event) =>
  previous === next || isEqual(toShown(previous), toShown(next));

/** An event in a list. Reads it by its id, so that the list itself needn't follow what changes in it. */
export const EventCard = memo(
  ({ eventId, currentCard, eventCardData, onPress, isHomePage = false }: EventCardProps) => {
    const event = useAppSelector((state) => selectEventById(state, eventId), isEqualButForOdds);
    const Card = EVENT_CARD[currentCard];
    return (
      event && (
        <Card
          event={event}
          cells={eventCardData}
          onPress={() => onPress(event.id, event.live)}
          isHomePage={isHomePage}
        />
      )
    );
  },
);
