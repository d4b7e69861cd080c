import { createToken } from '@/core/ioc';

/**
 * Does nothing, because the navigation library handles the system's back button by itself. Kept for other apps that
 * share this code and may request this service.
 */
export class BackButtonService {}

export const IBackButtonServiceTid = createToken<BackButtonService>('IBackButtonService');
