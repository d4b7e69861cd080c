import { buildConfig } from '@/platform/build-config';
import { toAbsoluteAddress } from '@/platform/page-address';

/** Payment pages return to it. Like every origin it ends without a slash; a build without one has none. */
export const getPaymentOrigin = () => {
  const given = buildConfig.PAYMENT_ORIGIN_URL;
  return given ? toAbsoluteAddress(given).replace(/\/$/, '') : '';
};

/** Compares the whole origin: a stranger's may begin with the same letters. */
export const isFromPaymentOrigin = (address: string) => {
  const origin = getPaymentOrigin();
  return !!origin && address.startsWith(origin) && /^(?:$|[/?#])/.test(address.slice(origin.length));
};
