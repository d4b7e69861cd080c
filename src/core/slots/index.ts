/** A value that shared code needs from a feature, but must not import. The feature provides the value at start-up. */
export interface Slot<Content> {
  readonly name: string;
  /** The feature's value, or the default until the feature has filled the slot. */
  readonly content: Content;
  /** Called once at start-up, by the feature's file in `app/features/`. */
  fill(content: Content): void;
}

const unfilled = new Set<string>();

/** Call this in a file whose name ends in `-slot`, so that a start in development reports slots that stay unfilled. */
export const createSlot = <Content>(name: string, defaultContent: Content): Slot<Content> => {
  let content = defaultContent;
  unfilled.add(name);
  return {
    name,
    get content() {
      return content;
    },
    fill(given) {
      content = given;
      unfilled.delete(name);
    },
  };
};

/** Returns the names of unfilled slots. Leaves out slots whose files have not been loaded. */
export const getUnfilledSlots = () => [...unfilled].sort();
