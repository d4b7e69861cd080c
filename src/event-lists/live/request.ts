/**
 * Creates the request for a sport's live events. All callers use this function, so that equal requests are only sent
 * once.
 */
export const getFetchLiveReqData = ({ sportId, top }: { sportId: number | string; top: boolean }) => ({
  top,
  live: true,
  sportId: Number(sportId),
});

export type LiveRequest = ReturnType<typeof getFetchLiveReqData>;
