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

/** Returns the outcome's name, followed by its side ("over", "yes") unless the name contains it. */
const getFullName = (outcome: EventProbabilityOutcome, translate: Translate) => {
  const link = linkOf(outcome);
  const side = link && SIDE_NAMES[link];
  const words = nameOf(outcome).split(' ');
  return side && !words.includes(translate(side)) ? [...words, translate(side)].join(' ') : nameOf(outcome);
};

/** Layout for template ids that the app doesn't know: one button per row, under the market's title. */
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
