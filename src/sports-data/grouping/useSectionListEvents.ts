import { useMemo } from 'react';
import type { Event } from '@/api/models/events';
import { formatDate } from '@/core/dates/format';
import { useAppSelector } from '@/core/store';
import { selectCurrentLangCode } from '@/localization/languages';

export interface EventsSection {
  title: string;
  data: Event[];
}

const getDay = (event: Event) => formatDate(event.eventDate, 'DD MMMM, dddd');
const getTournament = (event: Event) => event.tournament.name;

/**
 * Groups neighbouring events of the same day or, with `byTournament`, of the same tournament. If a tournament appears
 * again later in the list, it gets another section.
 */
export const useSectionListEvents = (events: readonly Event[], byTournament = false) => {
  // If the sections are days, name them again when the app's language changes. The names of tournaments come from the
  // server, already translated.
  const langCode = useAppSelector((state) => !byTournament && selectCurrentLangCode(state));
  // biome-ignore lint/correctness/useExhaustiveDependencies: days are named in the current language
  return useMemo(() => {
    const sections: EventsSection[] = [];
    for (const event of events) {
      const title = byTournament ? getTournament(event) : getDay(event);
      const last = sections.at(-1);
      if (last?.title === title) last.data.push(event);
      else sections.push({ title, data: [event] });
    }
    return sections;
  }, [events, byTournament, langCode]);
};
