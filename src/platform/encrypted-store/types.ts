/** A change of the app's stored data that was made in another browser tab. */
export interface ChangeElsewhere {
  /** The key whose value has changed. Undefined if all keys were removed at once. */
  key?: string;
  isRemoved: boolean;
}
