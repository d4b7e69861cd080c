const SECOND_MS = 1000;

/**
 * Counts down the seconds and reports each number. Calls `end` one second after it has reported 0. The time in which
 * the device is asleep counts too.
 */
export class CountDown {
  #tick?: ReturnType<typeof setTimeout>;

  get isRunning() {
    return this.#tick !== undefined;
  }

  start(seconds: number, report: (secondsLeft: number) => void, end: () => void) {
    this.stop();
    report(seconds);
    const startedAt = Date.now();
    this.#tick = setTimeout(() => {
      this.#tick = undefined;
      // Count at least one second, even if the device's clock was set back in the meantime.
      const passed = Math.max(1, Math.round((Date.now() - startedAt) / SECOND_MS));
      if (passed <= seconds) this.start(seconds - passed, report, end);
      else end();
    }, SECOND_MS);
  }

  stop() {
    clearTimeout(this.#tick);
    this.#tick = undefined;
  }
}
