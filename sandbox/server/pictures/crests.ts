export type CrestFormat = 'svg' | 'png';

/** Most crests are vector pictures, some are not, and a few teams have none. */
export function crestFormat(competitorId: number): CrestFormat | undefined {
  const kind = competitorId % 11;
  if (kind === 7) return undefined;
  return kind === 3 || kind === 8 ? 'png' : 'svg';
}
