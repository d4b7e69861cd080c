import type { Competitor } from '@/api/models/events';
import type { Logo } from '@/api/models/logos';
import type { LogoEntries } from './slice';

interface CompetitorWithLogo extends Competitor {
  competitorLogo?: Logo;
}

/** @kept Not used by this app, but by other apps that share this code and show logos in lists of competitors. */
export const enrichEventsWithCompetitorsLogos = (
  competitors: readonly Competitor[],
  logos: LogoEntries,
): CompetitorWithLogo[] =>
  competitors.map((competitor) => {
    const competitorLogo = logos[competitor.id]?.logo;
    return competitorLogo ? { ...competitor, competitorLogo } : competitor;
  });

/**
 * @kept Not used by this app, but by other apps that share this code and pass events with logos to their components.
 * Returns a copy of the event with the logos added.
 */
export const enrichEvent = <Item extends { competitors: Competitor[] }>(
  event: Item | null | undefined,
  logos: LogoEntries,
) => (event ? { ...event, competitors: enrichEventsWithCompetitorsLogos(event.competitors, logos) } : null);
