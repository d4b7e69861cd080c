/** A change that another tab of the app has made to the store. */
export interface ChangeElsewhere {
  /** The key whose value has changed. Undefined if all keys were removed at once. */
  key?: string;
  isRemoved: boolean;
}
