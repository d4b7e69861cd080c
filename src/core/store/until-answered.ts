import { type ActionPattern, call, race, take } from '@/core/store/effects';
import { untilAppVisible } from '@/platform/app-visibility';
import { pauseBeforeRetry } from './came-back';

function* pauseInSight(failures: number) {
  yield* pauseBeforeRetry(failures);
  yield call(untilAppVisible);
}

/**
 * Repeats a request until the server answers, with growing pauses, and not while the app is hidden. `request` tells whether it did, or that to ask again
 * is of no use. `asked` is what a screen asks with when it comes into sight: nobody who looks waits for a pause to end.
 */
export const untilAnswered = <Question>(
  request: (question: Question) => Generator<unknown, boolean>,
  asked?: ActionPattern,
) =>
  function* (question: Question) {
    for (let failures = 0; ; failures++) {
      const isAnswered = yield* call(request, question);
      if (isAnswered) return;
      const pause = call(pauseInSight, failures);
      yield asked ? race([pause, take(asked)]) : pause;
    }
  };
