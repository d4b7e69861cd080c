import { openAddress } from '@/platform/open-address';

export const useOpenUrl = () => openAddress;
