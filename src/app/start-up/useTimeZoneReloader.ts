import { useEffect } from 'react';
import { restartApp } from '@/platform/restart';
import { onTimeZoneChange } from '@/platform/time-zone';

/**
 * Restarts the app when the device's time zone changes, because all displayed times use the time zone from the app's
 * start.
 */
export const useTimeZoneReloader = () => useEffect(() => onTimeZoneChange(restartApp), []);
