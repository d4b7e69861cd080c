/** Something that a lower floor leaves open for a feature above it. */
export interface Place<Content> {
  readonly name: string;
  /** What the feature gave, or what holds while it isn't there. */
  readonly content: Content;
  /** Called once, by the feature's file in `app/features/`. */
  fill(content: Content): void;
}

const unfilled = new Set<string>();

/** Declared beside its reader, in a file whose name ends in `-place`: so a launch finds those that nobody fills. */
export const createPlace = <Content>(name: string, meanwhile: Content): Place<Content> => {
  let content = meanwhile;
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

/** Of the places whose files have been loaded. */
export const getUnfilledPlaces = () => [...unfilled].sort();
