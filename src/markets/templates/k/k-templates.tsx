import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import type { ColumnKind, TemplateProps } from '../../vocabulary/template-types';
import { OddsTableGroupNew } from '../combinations/OddsTableGroupNew';
import { namedCell } from '../rows/cells';
import { listToMatrix } from '../rows/list-to-matrix';

/** Returns a component that shows the outcomes of a market as buttons, with `size` buttons in each row. */
const listTemplate = (size: number) => {
  const columns = Array<ColumnKind>(size).fill('market');
  const getRows = (outcomes: EventProbabilityOutcome[]) => listToMatrix(outcomes.map(namedCell), size);
  return (props: TemplateProps) => (
    <OddsTableGroupNew columns={columns} transformProbabilities={getRows} {...props} />
  );
};

export const K1TemplateMobileNew = listTemplate(1);
export const K2TemplateMobileNew = listTemplate(2);
export const K3TemplateMobileNew = listTemplate(3);
