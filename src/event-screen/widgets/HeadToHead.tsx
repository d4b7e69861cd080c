import { WidgetView } from './WidgetView';
import { writeWidgetCall } from './widget-page';

const HEAD_TO_HEAD_ID = 'headToHead-widget';

/** Statistics about earlier matches of both competitors. */
export const HeadToHead = ({ matchId }: { matchId?: string }) => (
  <WidgetView
    containerId={HEAD_TO_HEAD_ID}
    injectedJS={writeWidgetCall({
      containerId: HEAD_TO_HEAD_ID,
      name: 'headToHead.standalone',
      matchId,
    })}
    nestedScrollEnabled
  />
);
