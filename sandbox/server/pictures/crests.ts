export type CrestFormat = 'svg' | 'png';

/** Returns the image format of a team's crest. Some teams have no crest. */
export function crestFormat(competitorId: number): CrestFormat | undefined {
  const kind = competitorId % 11;
  if (kind === 7) return undefined;
  return kind === 3 || kind === 8 ? 'png' : 'svg';
}
