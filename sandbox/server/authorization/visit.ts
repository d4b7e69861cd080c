import type { Context } from 'hono';
import type { PageAppearance } from '../page';
import { appearanceOf } from '../page-appearance';

/** The parameters in the address of a sign-in page. */
export interface Visit {
  look: PageAppearance;
  /** The address to open after the sign-in. */
  redirect: URL;
  /** The redirect address exactly as the app wrote it. The app must repeat it when it exchanges the code for tokens. */
  redirectAddress: string;
  state?: string;
  /** The web address of the terms and conditions that a new user accepts. */
  rulesAddress?: string;
  /**
   * The query string of the page's address. Links between the log-in and sign-up pages include it, so that every page
   * knows the user's language, for example.
   */
  search: string;
}

const isWebAddress = (address: string, base?: string) =>
  URL.canParse(address, base) && /^https?:$/.test(new URL(address, base).protocol);

/**
 * Returns whether an address belongs to the app. On phones, such an address starts with `appScheme`. In a browser, it
 * has the same host name as this simulated server, but the port may differ.
 */
const isAppAddress = (address: string, { req }: Context, appScheme: string) => {
  if (!isWebAddress(address)) return address.startsWith(`${appScheme}:`) && URL.canParse(address);
  const reached = [req.url, `http://${req.header('x-forwarded-host') ?? ''}`];
  return reached.some((own) => URL.canParse(own) && new URL(own).hostname === new URL(address).hostname);
};

/**
 * Reads the address of a sign-in page. Returns undefined if its redirect address isn't the app's, because only the app
 * may receive the code that signs the user in.
 */
export function readVisit(context: Context, appScheme: string): Visit | undefined {
  const { search, searchParams: query } = new URL(context.req.url);
  const redirectAddress = query.get('redirect_uri') ?? query.get('redirect-url') ?? '';
  if (!isAppAddress(redirectAddress, context, appScheme)) return undefined;
  const rulesAddress = query.get('clientRulesUrl') ?? '';
  return {
    look: appearanceOf(query),
    redirect: new URL(redirectAddress),
    redirectAddress,
    state: query.get('state') ?? undefined,
    rulesAddress: rulesAddress && isWebAddress(rulesAddress, context.req.url) ? rulesAddress : undefined,
    search,
  };
}
