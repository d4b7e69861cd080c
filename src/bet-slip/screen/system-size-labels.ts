import type { LocalizationService } from '@/localization/localization-service';
import type { SystemSizeOption } from '../selectors/outcomes';

interface Systems {
  combinations: readonly SystemSizeOption[];
  locale: Pick<LocalizationService, 'get' | 'getCounted'>;
}

/** @kept The systems in words, for a list with room for them. */
export const formatCountSystemCombinations = ({ combinations, locale: { get, getCounted } }: Systems) =>
  combinations.map(({ value, outcomesLength, combinationsCount }) => {
    const options = `${combinationsCount} ${getCounted('options', combinationsCount)}`;
    return { value, label: `${value} ${get('of')} ${outcomesLength} (${options} )` };
  });
