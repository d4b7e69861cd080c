import { configureAppStore } from './configure-app-store';

/** The one store of the process. Tests make their own with `configureAppStore`. */
export const store = configureAppStore();
