import { readIsConnected } from '@/platform/network';

const LONGEST_WAIT_MS = 1000;

/**
 * Returns whether to send a bet or a cash-out: false only if the device reports within a second that it is offline.
 * Don't wait longer, because the report can take minutes while other native functions are busy. The bet or cash-out
 * would then be sent at an outdated price.
 */
export const canSendOrder = () =>
  new Promise<boolean>((resolve) => {
    const timer = setTimeout(resolve, LONGEST_WAIT_MS, true);
    void readIsConnected().then((isConnected) => {
      clearTimeout(timer);
      resolve(isConnected);
    });
  });
