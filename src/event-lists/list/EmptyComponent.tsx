import { FailedComponent } from '@/ui/blocks';
import { EmptyLineComponent } from './EmptyLineComponent';
import { EventListSkeleton } from './EventListSkeleton';

interface EmptyComponentProps {
  /** Nothing is known of the list yet. */
  loading: boolean;
  /** And the last request for it failed. */
  hasFailed: boolean;
  isLive?: boolean;
  /** Lifts the list's filters. */
  reset?: () => void;
}

/** Says why a list has no events. */
export const EmptyComponent = ({ loading, hasFailed, isLive = false, reset }: EmptyComponentProps) => {
  if (!loading) return <EmptyLineComponent reset={reset} />;
  return hasFailed ? <FailedComponent /> : <EventListSkeleton template={[1, 1, 2]} isLive={isLive} />;
};
