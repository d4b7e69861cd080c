/**
 * A variable through which shared code receives a component or function of a feature that it must not import. For
 * example, the top bar receives the user's balance. Each slot is filled when the app starts.
 */
export interface Slot<Content> {
  /**
   * The component or function that was passed to `fill`, such as the balance in the top bar. Before that, the one that
   * was passed to `createSlot`.
   */
  readonly content: Content;
  /**
   * Stores a feature's component or function in `content`. Call this once when the app starts, in a file in
   * `app/features/`.
   */
  fill(content: Content): void;
}

const unfilled = new Set<string>();

/**
 * Creates a slot for a component or function that a feature provides when the app starts. Call this in a file whose
 * name ends in `-slot`, because development builds search these files and report empty slots.
 */
export const createSlot = <Content>(name: string, defaultContent: Content): Slot<Content> => {
  let content = defaultContent;
  unfilled.add(name);
  return {
    get content() {
      return content;
    },
    fill(given) {
      content = given;
      unfilled.delete(name);
    },
  };
};

/**
 * Returns the name of each `Slot` object that no feature has filled with a component or function yet. Doesn't include
 * those in files that haven't been loaded.
 */
export const getUnfilledSlots = () => [...unfilled].sort();
