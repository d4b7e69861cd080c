export interface BackNavigation {
  /** Goes back one screen. Returns false if there is none. */
  goBack: () => boolean;
  /** Returns how many times the user can go back now. */
  countSteps: () => number;
}
