import {
  captureException,
  captureMessage,
  init,
  reactNavigationIntegration,
  wrap,
} from '@sentry/react-native';
import type { MonitoringOptions } from './types';

const navigation = reactNavigationIntegration({ enableTimeToInitialDisplay: true });

/** Without profiles: the app stands still while one is read out, after each change of screen. */
export const startMonitoring = (options: MonitoringOptions) =>
  init({ ...options, tracesSampleRate: 1, integrations: [navigation] });

/** Measures the root component and what is touched in it. */
export const wrapRoot = wrap;

/** Follows the changes of screens. */
export const watchNavigation = navigation.registerNavigationContainer;

export const reportMessage = (message: string) => void captureMessage(message, 'error');

export const reportFailure = (error: unknown, componentStack: string) =>
  void captureException(error, { contexts: { react: { componentStack } } });

export const tellDeveloper = (message: string) => console.warn(message);
