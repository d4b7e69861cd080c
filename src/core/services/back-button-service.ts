import { createToken } from '@/core/ioc';

/** Has no methods, because the navigation library handles the system's back button by itself. */
export class BackButtonService {}

export const IBackButtonServiceTid = createToken<BackButtonService>('IBackButtonService');
