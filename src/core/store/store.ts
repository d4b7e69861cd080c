import { configureAppStore } from './configure-app-store';

/** The app's store. Tests create their own with `configureAppStore`. */
export const store = configureAppStore();
