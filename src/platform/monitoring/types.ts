export interface MonitoringOptions {
  /** The address that identifies the project at the monitoring service. */
  dsn: string;
  environment?: string;
}

export interface BrowserMonitoringOptions extends MonitoringOptions {
  /** The app's name and version. Phones find them by themselves. */
  release: string;
}

/** What a browser sends to the monitoring service. */
export interface Fault {
  /** An error, or a message without a stack trace. */
  error: Error | string;
  /** The name of the screen that was open. */
  screen?: string;
  /** True if no code of the app has caught the error. */
  isUncaught?: boolean;
  /** The components around the one that failed to render. */
  componentStack?: string;
}
