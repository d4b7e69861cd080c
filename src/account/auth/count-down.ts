const SECOND = 1000;

/** Tells each second that is left, and ends a second after the last. */
export class CountDown {
  #tick?: ReturnType<typeof setTimeout>;

  get isRunning() {
    return this.#tick !== undefined;
  }

  start(seconds: number, tell: (left: number) => void, end: () => void) {
    this.stop();
    tell(seconds);
    this.#tick = setTimeout(() => {
      this.#tick = undefined;
      if (seconds > 0) this.start(seconds - 1, tell, end);
      else end();
    }, SECOND);
  }

  stop() {
    clearTimeout(this.#tick);
    this.#tick = undefined;
  }
}
