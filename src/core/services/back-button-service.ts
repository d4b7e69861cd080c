import { createToken } from '@/core/ioc';

/** Screens leave the system's way back to the navigators. */
export class BackButtonService {}

export const IBackButtonServiceTid = createToken<BackButtonService>('IBackButtonService');
