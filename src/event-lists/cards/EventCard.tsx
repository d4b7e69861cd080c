import { memo } from 'react';
import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { selectEventById } from '@/sports-data/events/selectors';
import type { HotMarketCell } from '@/sports-data/vocabulary';
import { EventCardCompact } from './EventCardCompact';
import { EventCardLive } from './EventCardLive';

/** The two layouts of a card: one row, or a taller one with room for the score and the status of a live event. */
const EVENT_CARD = { EventCardCompact, EventCardLive };

interface EventCardProps {
  eventId: number;
  currentCard: keyof typeof EVENT_CARD;
  /** Defines which odds each event in the list shows. */
  eventCardData: readonly HotMarketCell[];
  onPress: (eventId: number, isLive: boolean) => void;
  /** True if the card shows the event's day, too. */
  isHomePage?: boolean;
}

/** Leaves out the odds, which change more often than the rest of the card and are drawn separately. */
const toShown = (event?: Event) => event && { ...event, probabilities: undefined };

const isEqualButForOdds = (previous?: Event, next?: Event) =>
  previous === next || isEqual(toShown(previous), toShown(next));

/** An event in a list. It selects the event by its id, so that a change re-renders only this card. */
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
