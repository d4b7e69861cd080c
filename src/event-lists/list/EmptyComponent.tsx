import { EmptyLineComponent } from '../line/tournaments/EmptyLineComponent';
import { FailedComponent } from '../live/FailedComponent';
import { EventListSkeleton } from './EventListSkeleton';

interface EmptyComponentProps {
  /** Nothing is known of the list yet. */
  loading: boolean;
  /** And the last request for it failed. */
  hasFailed: boolean;
  isLive?: boolean;
}

/** Says why a list has no events. */
export const EmptyComponent = ({ loading, hasFailed, isLive = false }: EmptyComponentProps) => {
  if (!loading) return <EmptyLineComponent />;
  return hasFailed ? <FailedComponent /> : <EventListSkeleton template={[1, 1, 2]} isLive={isLive} />;
};
