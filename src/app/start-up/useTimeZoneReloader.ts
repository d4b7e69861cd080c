import { useEffect } from 'react';
import { restartApp } from '@/platform/restart';
import { onTimeZoneChange } from '@/platform/time-zone';

/** Restarts the app after a change of the time zone, because all displayed times use the one from the start. */
export const useTimeZoneReloader = () => useEffect(() => onTimeZoneChange(restartApp), []);
