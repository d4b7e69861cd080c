/**
 * @kept Not used by this app, but by a separate web client that shares this code. Its automated tests find events and
 * odds on a page by ids that begin with these texts.
 */
export const ETestData = {
  TestEvent: 'event',
  TestEventRow: 'event-row',
  TestEventMarketOdd: 'event-marketOdd',
} as const;

interface IdentifiedEvent {
  id: number;
  tournament: { id: number };
}

interface IdentifiedOutcome {
  outcomeTypeId: number;
  outcomeTypeData: { marketId: number; name: string };
}

function replaceSpaces(text: string): string {
  return text.replaceAll(' ', '-');
}

export function getEventTestDataId(event: IdentifiedEvent | undefined): string | undefined {
  return event && `${ETestData.TestEvent}-${event.tournament.id}-${event.id}`;
}

export function getEventRowTestDataId(event: IdentifiedEvent | undefined, row: number): string | undefined {
  return event && `${ETestData.TestEventRow}-${event.tournament.id}-${event.id}-${row}`;
}

export function getOutcomeTestDataId({ outcomeTypeId, outcomeTypeData }: IdentifiedOutcome): string {
  const { marketId, name } = outcomeTypeData;
  return replaceSpaces(`${ETestData.TestEventMarketOdd}-${marketId}-${outcomeTypeId}-${name}`);
}

export function getCreateTestData(prefix: string, text: string): string {
  return `${prefix}-${replaceSpaces(text)}`;
}

export function getTruncateAfterDash(text: string): string {
  return text.replace(/-.*/s, '');
}
