import { createToken } from '@/core/ioc';

/** Has no methods, because the navigators handle the system's back button themselves. */
export class BackButtonService {}

export const IBackButtonServiceTid = createToken<BackButtonService>('IBackButtonService');
