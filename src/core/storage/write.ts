import { eventMonitoring } from '@/core/monitoring';
import { getEncryptedStore } from '@/platform/encrypted-store';

/**
 * Changes the settings that are stored on the device. Returns false instead of throwing an error, for example if the
 * device is full, because a lost setting must not interrupt a bet.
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
