import { buildConfig } from '@/platform/build-config';
import { toAbsoluteAddress } from '@/platform/page-address';

/**
 * Returns the origin of the URL to which payment pages send the user back, without a trailing slash. Empty if the build
 * doesn't configure one.
 */
export const getPaymentOrigin = () => {
  const given = buildConfig.PAYMENT_ORIGIN_URL;
  return given ? toAbsoluteAddress(given).replace(/\/$/, '') : '';
};

/** Checks the character after the origin, because "https://site.com.evil.com" starts with "https://site.com". */
export const isFromPaymentOrigin = (address: string) => {
  const origin = getPaymentOrigin();
  return !!origin && address.startsWith(origin) && /^(?:$|[/?#])/.test(address.slice(origin.length));
};
