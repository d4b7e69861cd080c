/**
 * A value that shared code needs from a feature, although it must not import the feature. The feature provides the
 * value when the app starts.
 */
export interface Slot<Content> {
  readonly name: string;
  /** The value from the feature. Until the feature has provided it, the default value. */
  readonly content: Content;
  /** Provides the value. Called once when the app starts, by the feature's file in `app/features/`. */
  fill(content: Content): void;
}

const unfilled = new Set<string>();

/**
 * Creates a slot: a value that a feature provides when the app starts. Call this in a file whose name ends in `-slot`,
 * because development builds search these files and report missing values.
 */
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

/**
 * Returns the names of all slots for which no feature has provided a value. Slots whose files haven't been loaded are
 * missing.
 */
export const getUnfilledSlots = () => [...unfilled].sort();
