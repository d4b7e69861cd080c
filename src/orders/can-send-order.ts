import { readIsConnected, seemsConnected } from '@/platform/network';

const LONGEST_WAIT_MS = 1000;

/**
 * Returns whether to send a bet or a cash-out: false only if the device reports within a second that it is offline.
 * Don't wait longer, because the report can take minutes while other native functions are busy. The bet or cash-out
 * would then be sent at an outdated price. In browsers that report to be offline, the app may still be checking after a
 * second whether this is true. Believe the report then.
 */
export const canSendOrder = () =>
  new Promise<boolean>((resolve) => {
    const timer = setTimeout(() => resolve(seemsConnected()), LONGEST_WAIT_MS);
    void readIsConnected().then((isConnected) => {
      clearTimeout(timer);
      resolve(isConnected);
    });
  });
