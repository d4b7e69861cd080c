import type { OutcomeType } from '@/api/models/markets';
import type { EventSides } from '../../vocabulary/outcome-types';
import { getCompetitorsView } from '../name-templates/views';

/** Returns the name of an outcome type with the names of the competitors filled in. */
export const getTypeName = (
  { name, shortName }: Pick<OutcomeType, 'name' | 'shortName'>,
  eventCompetitors: EventSides,
  isShortNamed: boolean,
): string => {
  const typeName = (isShortNamed ? shortName : name) ?? name ?? '';
  if (!typeName.includes('{$competitor')) return typeName;
  const { competitor1, competitor2 } = getCompetitorsView(eventCompetitors);
  return typeName
    .replaceAll('{$competitor1}', () => competitor1)
    .replaceAll('{$competitor2}', () => competitor2);
};
