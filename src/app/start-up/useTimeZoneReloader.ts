import { useEffect } from 'react';
import { restartApp } from '@/platform/restart';
import { onTimeZoneChange } from '@/platform/time-zone';

/** Every time on every screen is of the time zone that the app was started in. */
export const useTimeZoneReloader = () => useEffect(() => onTimeZoneChange(restartApp), []);
