export interface MonitoringOptions {
  /** The address that identifies the project at the monitoring service. */
  dsn: string;
  environment?: string;
}
