export interface WayBack {
  /** Tells whether it went anywhere. */
  goBack: () => boolean;
  /** How often it could, at this moment. */
  countSteps: () => number;
}
