import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import type { ColumnKind, TemplateProps } from '../../vocabulary/template-types';
import { OddsTableGroupNew } from '../combinations/OddsTableGroupNew';
import { getScoreColumns, getSKRowsMobile } from '../rows/score-rows';
import { EScoreGroup } from '../rows/scores';
import { getCommonSort } from '../rows/value-order';

const { HOME, DRAW, AWAY } = EScoreGroup;

/** Layout for bets on the exact score, with one column per result: home win, draw, away win. */
const scoresTemplate = (groups: EScoreGroup[]) => {
  const columns = groups.map((): ColumnKind => 'market');
  return (props: TemplateProps) => {
    const { get } = useInject(ILocalizationServiceTid);
    const direction = getCommonSort(props.categoryMarket);
    return (
      <OddsTableGroupNew
        columns={columns}
        transformProbabilities={(outcomes) =>
          getSKRowsMobile(getScoreColumns(outcomes, { groups, direction, anyOtherTitle: get('anyOther') }))
        }
        {...props}
      />
    );
  };
};

export const SK2TemplateMobileNew = scoresTemplate([HOME, AWAY]);
export const SK3TemplateMobileNew = scoresTemplate([HOME, DRAW, AWAY]);
