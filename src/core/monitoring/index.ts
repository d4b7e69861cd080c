export { eventMonitoring, routingInstrumentation } from './event-monitoring';
export { MonitoredBoundary } from './MonitoredBoundary';
export { PartBoundary } from './PartBoundary';
