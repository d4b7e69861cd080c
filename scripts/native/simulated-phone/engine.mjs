const noop = () => {};

/** Adds what a phone's JavaScript engine offers, besides the language itself, to the app's global object. */
export function addEngine(context, onError) {
  // Each timer needs a delay. Otherwise, timers that start each other would run for ever at the same simulated time.
  const startTimer = (action, ms, ...args) => setTimeout(action, Math.max(ms || 0, 1), ...args);
  const now = () => Date.now();

  // React needs this scheduler. Without it, React would work in microtasks, and might never let a timer run.
  const runTask = (task) => {
    task.callback = task.callback?.(false);
    if (task.callback) startTimer(runTask, 1, task);
  };
  const nativeRuntimeScheduler = {
    unstable_scheduleCallback(_priority, callback) {
      const task = { callback };
      startTimer(runTask, 1, task);
      return task;
    },
    unstable_cancelCallback(task) {
      task.callback = undefined;
    },
    unstable_shouldYield: () => false,
    unstable_requestPaint: noop,
    unstable_now: now,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };

  Object.assign(context, {
    ...{ Date, TextEncoder, atob, btoa, clearTimeout, clearInterval, nativeRuntimeScheduler },
    setTimeout: startTimer,
    setInterval: (action, ms, ...args) => setInterval(action, Math.max(ms || 0, 1), ...args),
    requestAnimationFrame: (action) => startTimer(() => action(now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: now,
    HermesInternal: { hasPromise: () => true },
    // React Native calls this function for all errors, also for those that a component has caught.
    RN$handleException: onError,
  });
}
