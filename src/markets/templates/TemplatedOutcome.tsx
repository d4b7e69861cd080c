import { memo } from 'react';
import type { Competitor } from '@/api/models/events';
import { isEqual } from '@/core/utils/is-equal';
import type { EventProbabilityOutcome, VirtualMarketInfo } from '@/sports-data/vocabulary/outcome-types';
import { MarketGroup } from '../grid/MarketGroup';
import { OutcomeOdd } from '../odd-cell/OutcomeOdd';
import { getTemplate } from './get-template';

interface TemplatedOutcomeProps {
  eventId: number;
  categoryMarketInfo: VirtualMarketInfo;
  /** In the market's order. */
  outcomes: EventProbabilityOutcome[];
  isLiveEvent: boolean;
  /** The market is the first of its category. */
  isFirst: boolean;
  /** The market goes on with the table of the one before it. */
  isMerged: boolean;
  homeCompetitors: Competitor[];
  awayCompetitors: Competitor[];
}

/** One market of an event, laid out as the server wants it. */
export const TemplatedOutcome = memo(
  ({
    eventId,
    categoryMarketInfo,
    outcomes,
    isLiveEvent,
    isFirst,
    isMerged,
    homeCompetitors,
    awayCompetitors,
  }: TemplatedOutcomeProps) => {
    const template = categoryMarketInfo.outcomesGroup.renderTemplateId;
    const Template = getTemplate(template);
    return (
      <Template
        probabilities={outcomes}
        categoryMarket={categoryMarketInfo}
        competitors={{ homeCompetitors, awayCompetitors }}
        withoutDivider={isFirst || isMerged}
        withoutTitle={isMerged}
        OddsTableComponent={MarketGroup}
        renderOdd={(cell) => (
          <OutcomeOdd {...cell} eventId={eventId} template={template} isLiveEvent={isLiveEvent} />
        )}
      />
    );
  },
  isEqual,
);
