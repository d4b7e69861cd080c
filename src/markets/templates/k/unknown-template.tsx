import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import { SIDE_NAMES } from '../../vocabulary/side-names';
import type { ColumnKind, TemplateProps } from '../../vocabulary/template-types';
import { OddsTableGroupNew } from '../combinations/OddsTableGroupNew';
import { linkOf, nameOf } from '../rows/cells';
import type { Translate } from '../rows/total-rows';

const columns: ColumnKind[] = ['market'];

/** The outcome's name, and its side unless the name tells it. */
const getFullName = (outcome: EventProbabilityOutcome, translate: Translate) => {
  const link = linkOf(outcome);
  const side = link && SIDE_NAMES[link];
  const words = nameOf(outcome).split(' ');
  return side && !words.includes(translate(side)) ? [...words, translate(side)].join(' ') : nameOf(outcome);
};

/** For layouts that aren't known here: a button a row, under the market's title. */
export const UnknownTemplateMobileNew = observer((props: TemplateProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <OddsTableGroupNew
      columns={columns}
      title={props.categoryMarket.outcomesGroup.name}
      transformProbabilities={(outcomes) =>
        outcomes.map((outcome) => [{ outcome, marketLabel: getFullName(outcome, get) }])
      }
      {...props}
    />
  );
});
