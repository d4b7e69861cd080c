import type { Competitor } from '@/api/models/events';
import type { Logo } from '@/api/models/logos';
import type { LogoEntries } from './slice';

interface CompetitorWithLogo extends Competitor {
  competitorLogo?: Logo;
}

/** @kept */
export const enrichEventsWithCompetitorsLogos = (
  competitors: readonly Competitor[],
  logos: LogoEntries,
): CompetitorWithLogo[] =>
  competitors.map((competitor) => {
    const competitorLogo = logos[competitor.id]?.logo;
    return competitorLogo ? { ...competitor, competitorLogo } : competitor;
  });

/** @kept A copy of the event, or of its result, whose competitors carry their logos. */
export const enrichEvent = <Item extends { competitors: Competitor[] }>(
  event: Item | null | undefined,
  logos: LogoEntries,
) => (event ? { ...event, competitors: enrichEventsWithCompetitorsLogos(event.competitors, logos) } : null);
