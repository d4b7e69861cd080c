import { openAddress } from '@/platform/open-address';

/** The same function at each drawing. */
export const useOpenUrl = () => openAddress;
