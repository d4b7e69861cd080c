/** An error whose message tells the developer in one line what to do. */
export class CannotStart extends Error {
  override name = 'CannotStart';
}
