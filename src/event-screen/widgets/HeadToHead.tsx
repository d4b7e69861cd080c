import { WidgetView } from './WidgetView';
import { writeWidgetCall } from './widget-page';

const HEAD_TO_HEAD_ID = 'headToHead-widget';

/** How the two sides of a match have played before. */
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
