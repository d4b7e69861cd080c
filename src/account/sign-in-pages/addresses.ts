import { EAuthType } from '@/core/navigation';
import { isRedirected, urlParams } from '@/core/utils/addresses';
import { buildConfig } from '@/platform/build-config';
import { toAbsoluteAddress } from '@/platform/page-address';
import { deletesCookiesOnClose } from '@/platform/web-view/deletes-cookies-on-close';
import type { SettledTheme } from '@/ui/theme/themes';

export const EAUTH_CONSTANTS = { RESPONSE_TYPE: 'code', SCOPE: 'openid' } as const;

/**
 * Returns the address to which the server's log-in and sign-up pages redirect when the user has finished. Always send
 * it unchanged, because the server refuses a log-in whose requests contain different addresses.
 */
export const getRedirectAddress = () => toAbsoluteAddress(buildConfig.AUTH_REDIRECT_URL ?? '');

const toHref = (address: string) => {
  try {
    return new URL(address).href;
  } catch {
    return address;
  }
};

/**
 * Returns the address without ".html" or a slash at the end of its path. Some web servers redirect "/signed-in.html" to
 * "/signed-in" or "/signed-in/".
 */
const normalize = (address: string) => toHref(address).replace(/(\.html|\/)(?=\?|$)/, '');

/**
 * Returns whether the web view has reached the address to which the log-in and sign-up pages redirect when the user has
 * finished. Ignores the query.
 */
export const isAtRedirectAddress = (address: string) =>
  isRedirected(normalize(address), normalize(getRedirectAddress()));

/**
 * Returns whether the log-in page has returned the `state` that the app has sent. Some servers return it URL-decoded,
 * which can turn a "+" into a space.
 */
export const isSameState = (returned: string, sent: string) => {
  const decoded = urlParams(`?state=${sent}`).get('state') ?? '';
  return [sent, decoded].some((state) => state.replaceAll(' ', '+') === returned.replaceAll(' ', '+'));
};

type AddressBuilder = (language: string, theme: SettledTheme) => string;

/**
 * Returns a function that builds the address of a sign-in page. The values in the query must not be URL-encoded,
 * because the server doesn't decode them.
 */
const toPage =
  (path: string, getQuery: (language: string) => Record<string, string | undefined>): AddressBuilder =>
  (language, theme) => {
    const query = { locale: language, 'front-state': `native-${theme.toLowerCase()}`, ...getQuery(language) };
    const pairs = Object.entries(query).map(([name, value = '']) => `${name}=${value}`);
    return `${buildConfig.AUTH_SERVER_URL}${path}?${pairs.join('&')}`;
  };

const getRulesAddress = (language: string) =>
  toAbsoluteAddress(`${buildConfig.CDN_URL}/documents/rules_quelmar/Terms_and_Conditions_${language}.pdf`);

export const AUTHORIZATION_URLS: Record<EAuthType, AddressBuilder> = {
  [EAuthType.LOGIN]: toPage('/oauth2/authorize', () => ({
    response_type: EAUTH_CONSTANTS.RESPONSE_TYPE,
    client_id: buildConfig.CLIENT_ID,
    scope: EAUTH_CONSTANTS.SCOPE,
    state: buildConfig.AUTH_STATE,
    redirect_uri: getRedirectAddress(),
    // Make the server show the log-in form. Otherwise, the cookies of the previous user could sign them in again.
    // Phones don't need this, because their web view deletes its cookies.
    ...(deletesCookiesOnClose ? {} : { prompt: 'login' }),
  })),
  [EAuthType.SIGNUP]: toPage('/api/fast-sign-up', (language) => ({
    'redirect-url': getRedirectAddress(),
    clientRulesUrl: getRulesAddress(language),
  })),
  [EAuthType.RECOVER_PASSWORD]: toPage('/ui-light/recovery', () => ({
    'redirect-url': getRedirectAddress(),
  })),
};
