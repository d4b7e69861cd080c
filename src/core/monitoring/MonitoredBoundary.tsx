import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';
import { eventMonitoring } from './event-monitoring';

type MonitoredBoundaryProps = PropsWithChildren<{ fallback: (resetError: () => void) => ReactNode }>;

/** Reports errors while components render, and shows the fallback until it calls `resetError`. */
export class MonitoredBoundary extends Component<MonitoredBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    eventMonitoring.reportDrawingFailure(error, componentStack ?? '');
  }

  readonly #resetError = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.fallback(this.#resetError) : this.props.children;
  }
}
