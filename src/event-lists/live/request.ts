/** Every request for the live events of a sport: what waits for the same answer asks only once. */
export const getFetchLiveReqData = ({ sportId, top }: { sportId: number | string; top: boolean }) => ({
  top,
  live: true,
  sportId: Number(sportId),
});

export type LiveRequest = ReturnType<typeof getFetchLiveReqData>;
