const SECOND = 1000;

/** Tells each second that is left, and ends a second after the last. Time that timers have slept through counts too. */
export class CountDown {
  #tick?: ReturnType<typeof setTimeout>;

  get isRunning() {
    return this.#tick !== undefined;
  }

  start(seconds: number, tell: (left: number) => void, end: () => void) {
    this.stop();
    tell(seconds);
    const startedAt = Date.now();
    this.#tick = setTimeout(() => {
      this.#tick = undefined;
      // The clock may have been set back.
      const passed = Math.max(1, Math.round((Date.now() - startedAt) / SECOND));
      if (passed <= seconds) this.start(seconds - passed, tell, end);
      else end();
    }, SECOND);
  }

  stop() {
    clearTimeout(this.#tick);
    this.#tick = undefined;
  }
}
