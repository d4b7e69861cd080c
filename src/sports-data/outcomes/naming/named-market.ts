import type { OutcomesGroup, VirtualMarket } from '@/api/models/markets';
import { EClientTypes } from '@/core/config/default-config';
import type { NameTemplateFlags } from '../../vocabulary/outcome-types';

/** The fields of a market that influence the names of its outcomes. */
export type NamedMarket = Pick<VirtualMarket, 'outcomesGroup' | 'outcomeCustomizations'> &
  Pick<NameTemplateFlags, 'shouldCustomizeOutcomeName'>;

const MOBILE_CLIENT_TYPES: string[] = [
  EClientTypes.WEB_MOBILE,
  EClientTypes.NATIVE_IOS,
  EClientTypes.NATIVE_ANDROID,
];

/**
 * True if the market shows short names of outcomes. The server has one setting for phones and another one for wide
 * screens.
 */
export const hasShortName = (
  { outcomesGroup }: { outcomesGroup: Pick<OutcomesGroup, 'shortNamed' | 'shortNamedMobile'> },
  clientType: string,
): boolean =>
  (MOBILE_CLIENT_TYPES.includes(clientType) ? outcomesGroup.shortNamedMobile : outcomesGroup.shortNamed) ??
  false;
