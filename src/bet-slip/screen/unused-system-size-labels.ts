import type { LocalizationService } from '@/localization/localization-service';
import type { SystemSizeOption } from '../selectors/outcomes';

interface Systems {
  combinations: readonly SystemSizeOption[];
  locale: Pick<LocalizationService, 'get' | 'getCounted'>;
}

/**
 * @kept Not used by this app, but by other apps that share this code. Returns a text for each system bet that the user
 * can choose, such as "2 of 3 (3 options)".
 */
export const formatCountSystemCombinations = ({ combinations, locale: { get, getCounted } }: Systems) =>
  combinations.map(({ value, outcomesLength, combinationsCount }) => {
    const options = `${combinationsCount} ${getCounted('options', combinationsCount)}`;
    return { value, label: `${value} ${get('of')} ${outcomesLength} (${options} )` };
  });
