/** For small things that are asked for beside the odds: they mustn't hold the connections that the odds need. */
export const SIDE_REQUEST = { timeout: 10_000 };

/** Gives everyone who asks the same the one answer that is on its way. */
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
