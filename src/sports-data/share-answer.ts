/** Options for requests of secondary data. The short timeout keeps connections free for odds. */
export const SIDE_REQUEST = { timeout: 10_000 };

/** Wraps a request function. If an equal request is already running, callers get the response of that request. */
export const shareAnswer = <Question extends unknown[], Answer>(
  ask: (...question: Question) => Promise<Answer>,
) => {
  const awaited = new Map<string, Promise<Answer>>();
  return (...question: Question) => {
    const key = JSON.stringify(question);
    const answer = awaited.get(key) ?? ask(...question).finally(() => awaited.delete(key));
    awaited.set(key, answer);
    return answer;
  };
};
