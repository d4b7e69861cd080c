import {
  captureException,
  captureMessage,
  init,
  reactNavigationIntegration,
  wrap,
} from '@sentry/react-native';
import type { MonitoringOptions } from './types';

const navigation = reactNavigationIntegration({ enableTimeToInitialDisplay: true });

/**
 * Starts to send errors and loading times to the monitoring service. Doesn't record which functions run (profiling),
 * because this would freeze the app after each change of screen.
 */
export const startMonitoring = (options: MonitoringOptions) =>
  init({
    ...options,
    tracesSampleRate: 1,
    integrations: [navigation],
    // Send messages without a stack trace. It is the same for most of them, and the monitoring service would show
    // different messages as one issue. Errors still have their stack traces.
    attachStacktrace: false,
  });

/** Measures how long the root component takes to render, and records touches inside it. */
export const wrapRoot = wrap;

/** Tells the monitoring service which screens the user opens, and how long they take to appear. */
export const watchNavigation = navigation.registerNavigationContainer;

export const reportMessage = (message: string) => void captureMessage(message, 'error');

export const reportFailure = (error: unknown, componentStack: string) =>
  void captureException(error, { contexts: { react: { componentStack } } });
