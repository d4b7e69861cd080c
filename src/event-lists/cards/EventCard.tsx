import { memo } from 'react';
import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { selectEventById } from '@/sports-data/events/selectors';
import type { HotMarketCell } from '@/sports-data/vocabulary';
import { EventCardCompact } from './EventCardCompact';
import { EventCardLive } from './EventCardLive';

/** The two layouts for an event in a list: with the odds beside the competitors, or below them. */
const EVENT_CARD = { EventCardCompact, EventCardLive };

interface EventCardProps {
  eventId: number;
  currentCard: keyof typeof EVENT_CARD;
  /** The outcomes whose odds each event in the list shows, such as W1, X and W2. */
  eventCardData: readonly HotMarketCell[];
  onPress: (eventId: number, isLive: boolean) => void;
  /** True if the start time of an upcoming event includes the day, as on the home page. */
  isHomePage?: boolean;
}

/**
 * Returns the event without its odds. Another component draws the odds, so the card needn't re-render when they change.
 */
const toShown = (event?: Event) => event && { ...event, probabilities: undefined };

const isEqualButForOdds = (previous?: Event, next?: Event) =>
  previous === next || isEqual(toShown(previous), toShown(next));

/**
 * An event in a list. This component selects the event by its id, so that a changed event only re-renders its own card.
 */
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
