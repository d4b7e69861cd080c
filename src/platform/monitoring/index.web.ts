import type { ComponentType } from 'react';
import type { MonitoringOptions } from './types';

/** Does nothing, because browsers don't send errors to the monitoring service. Only phones do. */
export const startMonitoring = (_options: MonitoringOptions) => {};

export const wrapRoot = (Root: ComponentType) => Root;

export const watchNavigation = (_container: unknown) => {};

export const reportMessage = (_message: string) => {};

/** Does nothing, because React has already written the error to the console. */
export const reportFailure = (_error: unknown, _componentStack: string) => {};

export const warnDeveloper = (message: string) => console.warn(message);
