import type { OutcomesGroup, VirtualMarket } from '@/api/models/markets';
import { EClientTypes } from '@/core/config/default-config';
import type { NameTemplateFlags } from '../../vocabulary/outcome-types';

/** What an outcome's name depends on in its market. */
export type NamedMarket = Pick<VirtualMarket, 'outcomesGroup' | 'outcomeCustomizations'> &
  Pick<NameTemplateFlags, 'shouldCustomizeOutcomeName'>;

const MOBILE_CLIENT_TYPES: string[] = [
  EClientTypes.WEB_MOBILE,
  EClientTypes.NATIVE_IOS,
  EClientTypes.NATIVE_ANDROID,
];

/** Whether the market shows short names on this kind of client. */
export const hasShortName = (
  { outcomesGroup }: { outcomesGroup: Pick<OutcomesGroup, 'shortNamed' | 'shortNamedMobile'> },
  clientType: string,
): boolean =>
  (MOBILE_CLIENT_TYPES.includes(clientType) ? outcomesGroup.shortNamedMobile : outcomesGroup.shortNamed) ??
  false;
