import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';
import { getLastingRetryInterval } from '@/core/retry';
import { eventMonitoring } from './event-monitoring';

type PartBoundaryProps = PropsWithChildren<{
  /** What the part shows. Another one is drawn at once, whatever became of the last. */
  subject?: unknown;
  /** Takes the part's place; nothing does without it. */
  fallback?: (retry: () => void) => ReactNode;
}>;

interface PartBoundaryState {
  hasFailed: boolean;
  subject?: unknown;
}

/** In milliseconds, longer than any pause between two tries: what fails after that was whole again, and fails anew. */
const SINCE_LAST_FAILURE = 60_000;

/**
 * Leaves out a part of a screen that fails while it is drawn, and reports it. The record behind it may be whole again
 * with the next answer, so the part is tried again now and then.
 */
export class PartBoundary extends Component<PartBoundaryProps, PartBoundaryState> {
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ subject }: PartBoundaryProps, state: PartBoundaryState) {
    return subject === state.subject ? null : { subject, hasFailed: false };
  }

  override state: PartBoundaryState = { hasFailed: false, subject: this.props.subject };

  #failures = 0;
  #failedAt = 0;
  #timer?: ReturnType<typeof setTimeout>;

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    if (Date.now() - this.#failedAt > SINCE_LAST_FAILURE) this.#failures = 0;
    this.#failedAt = Date.now();
    if (this.#failures === 0) eventMonitoring.reportDrawingFailure(error, componentStack ?? '');
    clearTimeout(this.#timer);
    this.#timer = setTimeout(this.#retry, getLastingRetryInterval(this.#failures));
    this.#failures += 1;
  }

  override componentDidUpdate({ subject }: PartBoundaryProps) {
    if (subject !== this.props.subject) this.#failures = 0;
  }

  override componentWillUnmount() {
    clearTimeout(this.#timer);
  }

  readonly #retry = () => this.setState({ hasFailed: false });

  override render() {
    const { children, fallback } = this.props;
    return this.state.hasFailed ? fallback?.(this.#retry) : children;
  }
}
