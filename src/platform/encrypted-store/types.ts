/** What another tab of the app has done to the store. */
export interface ChangeElsewhere {
  /** None if everything was removed at once. */
  key?: string;
  isRemoved: boolean;
}
