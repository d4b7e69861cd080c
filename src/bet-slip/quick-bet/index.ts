import type { sendQuickBet } from './send-quick-bet';
import { tellError } from './tell-error';

/** Few users have it switched on, so its code comes with the first quick bet. */
export const makeQuickBet = async (...bet: Parameters<typeof sendQuickBet>) => {
  let send: typeof sendQuickBet;
  try {
    ({ sendQuickBet: send } = await import('./send-quick-bet'));
  } catch {
    tellError();
    return;
  }
  await send(...bet);
};
