import { FailedComponent } from '@/ui/blocks';
import { EmptyLineComponent } from './EmptyLineComponent';
import { EventListSkeleton } from './EventListSkeleton';

interface EmptyComponentProps {
  /** True until the first response for the list has arrived. */
  loading: boolean;
  /**
   * True if the last request failed. The list then shows an error instead of the placeholder, until a response has
   * arrived.
   */
  hasFailed: boolean;
  isLive?: boolean;
  /** Resets the list's filters. */
  reset?: () => void;
}

/** Shown instead of an empty list: a placeholder while loading, otherwise the reason. */
export const EmptyComponent = ({ loading, hasFailed, isLive = false, reset }: EmptyComponentProps) => {
  if (!loading) return <EmptyLineComponent reset={reset} />;
  return hasFailed ? <FailedComponent /> : <EventListSkeleton template={[1, 1, 2]} isLive={isLive} />;
};
