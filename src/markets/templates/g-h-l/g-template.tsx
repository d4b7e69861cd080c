import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import type { ColumnKind, TemplateProps } from '../../vocabulary/template-types';
import { OddsTableGroupNew } from '../combinations/OddsTableGroupNew';
import { getFirstColumnMarketLink } from '../rows/first-column';
import { getG2RowsMobile, groupByValueG2 } from '../rows/total-rows';
import { getCommonSort } from '../rows/value-order';

const columns: ColumnKind[] = ['label', 'market', 'market'];

/** Layout for totals and yes/no markets: each row has a label and two buttons. */
export const G2TemplateMobileNew = observer((props: TemplateProps) => {
  const { probabilities, categoryMarket } = props;
  const { get } = useInject(ILocalizationServiceTid);
  const firstLink = getFirstColumnMarketLink(probabilities, categoryMarket);
  return (
    <OddsTableGroupNew
      columns={columns}
      transformProbabilities={(outcomes) =>
        getG2RowsMobile(groupByValueG2(outcomes, firstLink), getCommonSort(categoryMarket), get)
      }
      {...props}
    />
  );
});
