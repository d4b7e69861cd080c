import type { ComponentType } from 'react';
import { buildConfig } from '@/platform/build-config';
import {
  reportFailure,
  reportMessage,
  startMonitoring,
  warnDeveloper,
  watchNavigation,
  wrapRoot,
} from '@/platform/monitoring';

const { SENTRY_DNS: dsn, SENTRY_ENVIRONMENT: environment } = buildConfig;

/**
 * Sends errors to the crash monitoring service, if the build has an address for it. In development, `reportLogError`
 * also writes the error to the console.
 */
export const eventMonitoring = {
  init: () => {
    if (dsn) startMonitoring({ dsn, environment });
  },
  wrap: (Root: ComponentType): ComponentType => (dsn ? wrapRoot(Root) : Root),
  reportLogError: (message: string) => {
    if (dsn) reportMessage(message);
    if (__DEV__) warnDeveloper(message);
  },
  reportDrawingFailure: (error: unknown, componentStack: string) => {
    if (dsn) reportFailure(error, componentStack);
  },
};

export const routingInstrumentation = {
  registerNavigationContainer: (container: object) => {
    if (dsn) watchNavigation(container);
  },
};
