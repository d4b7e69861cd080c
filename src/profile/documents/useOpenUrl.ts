import { openAddress } from '@/platform/open-address';

/** Returns the same function at each render, so it can be used as a dependency of hooks. */
export const useOpenUrl = () => openAddress;
