import { FailedComponent } from '@/ui/blocks';
import { EmptyLineComponent } from './EmptyLineComponent';
import { EventListSkeleton } from './EventListSkeleton';

interface EmptyComponentProps {
  /** True until the first response for the list has arrived. */
  loading: boolean;
  /** True if the last request for the list failed. */
  hasFailed: boolean;
  isLive?: boolean;
  /** Resets the list's filters. */
  reset?: () => void;
}

/**
 * Shown instead of an empty list: a placeholder while the events load, an error message if loading fails, or the
 * message that no events match the filters.
 */
export const EmptyComponent = ({ loading, hasFailed, isLive = false, reset }: EmptyComponentProps) => {
  if (!loading) return <EmptyLineComponent reset={reset} />;
  return hasFailed ? <FailedComponent /> : <EventListSkeleton template={[1, 1, 2]} isLive={isLive} />;
};
