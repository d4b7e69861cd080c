import { getPath } from '@/core/utils/addresses';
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

/**
 * Returns whether the address belongs to the site to which payment pages send the user back.
 * "https://site.com.evil.com" begins like "https://site.com", but belongs to another site.
 */
export const isFromPaymentOrigin = (address: string) => {
  const origin = getPaymentOrigin();
  return !!origin && address.startsWith(origin) && /^(?:$|[/?#])/.test(address.slice(origin.length));
};

/** Returns whether this is the address to which the payment page returns, even if the result is missing in its query. */
export const isReturnAddress = (address: string) =>
  isFromPaymentOrigin(address) && /\/profile\/(top-up|balance)\b/.test(getPath(address));
