import { useEffect } from 'react';
import { IAuthServiceTid } from '@/account/session/auth-service';
import { container } from '@/core/ioc';
import { sleep } from '@/core/retry';
import { restartApp } from '@/platform/restart';
import { onTimeZoneChange } from '@/platform/time-zone';

/** The app restarts after this time even if the tokens haven't been renewed, because the user may already be typing. */
const LONGEST_RENEWAL_MS = 5000;

/**
 * Restarts the app when the device's time zone changes, because all displayed times use the time zone from the app's
 * start. First waits until the user's tokens are renewed. Otherwise, the new refresh token could get lost, and the user
 * would be logged out.
 */
export const useTimeZoneReloader = () =>
  useEffect(() => {
    let isWaiting = false;
    return onTimeZoneChange(async (hasChanged) => {
      if (isWaiting) return;
      isWaiting = true;
      const renewal = container.get(IAuthServiceTid).renewOnReturn();
      await Promise.race([renewal, sleep(LONGEST_RENEWAL_MS)]).catch(() => {});
      isWaiting = false;
      if (hasChanged()) restartApp();
    });
  }, []);
