export interface MonitoringOptions {
  /** The project's address. */
  dsn: string;
  environment?: string;
}
