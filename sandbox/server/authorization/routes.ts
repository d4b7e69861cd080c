import { type Context, Hono } from 'hono';
import type { Services } from '../context';
import type { PageLook } from '../page';
import { logInPage, refusalPage } from './log-in-page';
import type { AuthorizationOptions } from './sessions';

const readLook = (context: Context): PageLook => ({
  russian: context.req.query('locale') === 'ru',
  theme: context.req.query('front-state')?.match(/^native-(dark|light)$/)?.[1],
});

/** The address with a code added, unless it leads somewhere a code must never go. */
function parseRedirect(address: string | undefined, appScheme: string): URL | undefined {
  if (!address || !URL.canParse(address)) return undefined;
  const url = new URL(address);
  return ['http:', 'https:', `${appScheme}:`].includes(url.protocol) ? url : undefined;
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');

export function authorizationRoutes(
  { world, sessions }: Services,
  { clientId, clientSecret, appScheme }: Required<AuthorizationOptions>,
) {
  const credentials = `Basic ${Buffer.from(`${clientId}:${clientSecret}`).toString('base64')}`;
  const routes = new Hono();

  routes.get('/authorize', (context) => {
    const look = readLook(context);
    if (!parseRedirect(context.req.query('redirect_uri'), appScheme)) {
      return context.html(refusalPage(look), 400);
    }
    return context.html(logInPage(look));
  });

  routes.post('/authorize', async (context) => {
    const look = readLook(context);
    const redirectAddress = context.req.query('redirect_uri') ?? '';
    const redirect = parseRedirect(redirectAddress, appScheme);
    if (!redirect) return context.html(refusalPage(look), 400);

    const form = await context.req.parseBody();
    const login = text(form.login).trim();
    const user = world.users().find((candidate) => candidate.login === login);
    if (user?.password !== text(form.password)) return context.html(logInPage(look, login));

    redirect.searchParams.set('code', sessions.createCode(user.id, redirectAddress));
    const state = context.req.query('state');
    if (state !== undefined) redirect.searchParams.set('state', state);
    return context.redirect(redirect.href, 303);
  });

  routes.post('/token', async (context) => {
    context.header('cache-control', 'no-store');
    if (context.req.header('authorization') !== credentials) {
      return context.json({ error: 'invalid_client' }, 401, { 'www-authenticate': 'Basic' });
    }
    const tokens = exchange(await context.req.parseBody());
    return tokens ? context.json(tokens) : context.json({ error: 'invalid_grant' }, 400);
  });

  function exchange(form: Record<string, unknown>) {
    switch (form.grant_type) {
      case 'authorization_code':
        return sessions.redeemCode(text(form.code), text(form.redirect_uri));
      case 'refresh_token':
        return sessions.refresh(text(form.refresh_token));
    }
  }

  return routes;
}
