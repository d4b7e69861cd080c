import { useEffect } from 'react';
import { IAuthServiceTid } from '@/account/session/auth-service';
import { container } from '@/core/ioc';
import { restartInNewTimeZone } from '@/platform/time-zone';

/**
 * Restarts the app when the device's time zone changes, because all displayed times use the time zone from the app's
 * start. First waits until the user's tokens are renewed. Otherwise, the new refresh token could get lost, and the user
 * would be logged out.
 */
export const useTimeZoneReloader = () =>
  useEffect(() => restartInNewTimeZone(() => container.get(IAuthServiceTid).renewOnReturn()), []);
