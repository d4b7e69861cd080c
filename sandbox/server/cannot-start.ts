/**
 * Thrown if the simulated server can't start, for example because its port is in use. The message tells the developer
 * in one line what to do.
 */
export class CannotStart extends Error {
  override name = 'CannotStart';
}
