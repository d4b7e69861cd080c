import type { ColumnKind, TemplateProps } from '../../vocabulary/template-types';
import { OddsTableGroupNew } from '../combinations/OddsTableGroupNew';
import { getFirstColumnInfo } from '../rows/first-column';
import { getH2RowsMobile, groupByValue } from '../rows/handicap-rows';
import { getSortInfo } from '../rows/value-order';

const columns: ColumnKind[] = ['market', 'market'];

/** Draws a handicap market. Each row has two odds buttons, one for each team. */
export const H2TemplateMobileNew = (props: TemplateProps) => {
  const { probabilities, categoryMarket } = props;
  const { marketLink, outcomeTypeId } = getFirstColumnInfo(probabilities, categoryMarket);
  const { sort, isOppositeValue } = getSortInfo(categoryMarket, outcomeTypeId);
  return (
    <OddsTableGroupNew
      columns={columns}
      transformProbabilities={(outcomes) =>
        getH2RowsMobile(groupByValue(outcomes, marketLink, isOppositeValue), sort)
      }
      {...props}
    />
  );
};
