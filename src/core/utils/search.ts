interface SearchedEvent {
  competitors?: readonly { name: string }[];
}

interface SearchedTournament {
  id: number;
  name: string;
}

function makeNameTest(searchText: string) {
  const wanted = searchText.toUpperCase();
  return ({ name }: { name: string }) => name.toUpperCase().includes(wanted);
}

export function getEventsBySearch<Event extends SearchedEvent>({
  events,
  searchText,
}: {
  events: readonly Event[];
  searchText: string;
}): Event[] {
  const matches = makeNameTest(searchText);
  return events.filter(({ competitors }) => competitors?.some(matches));
}

/**
 * @kept Not used by this app, but by a separate web client. Returns the tournaments of the events that a search has
 * found. If it has found none, returns the tournaments whose names contain the search text.
 */
export function getLineTournamentsBySearch<Tournament extends SearchedTournament>({
  tournaments,
  searchText,
  events,
}: {
  tournaments: readonly Tournament[];
  searchText: string;
  events: readonly { tournament: { id: number } }[];
}): Tournament[] {
  if (events.length === 0) return tournaments.filter(makeNameTest(searchText));
  const found = new Set(events.map(({ tournament }) => tournament.id));
  return tournaments.filter(({ id }) => found.has(id));
}
