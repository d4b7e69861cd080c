import { eventMonitoring } from '@/core/monitoring';
import { getEncryptedStore } from '@/platform/encrypted-store';

/**
 * A refused write, on a full device say, must not end what the user is doing: a setting lost is no bet lost. Gives whether
 * it was made.
 */
export const write = (change: (store: ReturnType<typeof getEncryptedStore>) => void) => {
  try {
    change(getEncryptedStore());
    return true;
  } catch {
    eventMonitoring.reportLogError('The encrypted store refused a write');
    return false;
  }
};
