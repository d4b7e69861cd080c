import type { Context } from 'hono';
import type { PageLook } from '../page';
import { lookOf } from '../page-appearance';

/** What the app asks of a page by its address. */
export interface Visit {
  look: PageLook;
  /** Where the page leads in the end. */
  redirect: URL;
  /** The same as it was written: whoever redeems a code writes it so again. */
  redirectAddress: string;
  state?: string;
  /** The terms that a new user agrees to. */
  rulesAddress?: string;
  /** Takes all of this along to the next page. */
  search: string;
}

const isOfWeb = (address: string, base?: string) =>
  URL.canParse(address, base) && /^https?:$/.test(new URL(address, base).protocol);

/**
 * A phone's app has a scheme of its own. One in a browser stands on the machine by whose name the sandbox was reached,
 * be it localhost, an address in the network or a tunnel; a development server has another port there.
 */
const isOfApp = (address: string, { req }: Context, appScheme: string) => {
  if (!isOfWeb(address)) return address.startsWith(`${appScheme}:`) && URL.canParse(address);
  const reached = [req.url, `http://${req.header('x-forwarded-host') ?? ''}`];
  return reached.some((own) => URL.canParse(own) && new URL(own).hostname === new URL(address).hostname);
};

/** Nothing if the page would lead somewhere a code must never go. */
export function readVisit(context: Context, appScheme: string): Visit | undefined {
  const { search, searchParams: query } = new URL(context.req.url);
  const redirectAddress = query.get('redirect_uri') ?? query.get('redirect-url') ?? '';
  if (!isOfApp(redirectAddress, context, appScheme)) return undefined;
  const rulesAddress = query.get('clientRulesUrl') ?? '';
  return {
    look: lookOf(query),
    redirect: new URL(redirectAddress),
    redirectAddress,
    state: query.get('state') ?? undefined,
    rulesAddress: rulesAddress && isOfWeb(rulesAddress, context.req.url) ? rulesAddress : undefined,
    search,
  };
}
