import type { ComponentType } from 'react';
import type { MonitoringOptions } from './types';

/** A browser build sends nothing; a developer reads it in the console. */
export const startMonitoring = (_options: MonitoringOptions) => {};

export const wrapRoot = (Root: ComponentType) => Root;

export const watchNavigation = (_container: unknown) => {};

export const reportMessage = (_message: string) => {};

/** React has told the console already. */
export const reportFailure = (_error: unknown, _componentStack: string) => {};

export const tellDeveloper = (message: string) => console.warn(message);
