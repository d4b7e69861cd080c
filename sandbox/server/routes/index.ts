import { Hono } from 'hono';
import { phoneRoutes } from '../app/phone-page';
import { authorizationRoutes } from '../authorization/routes';
import type { AuthorizationOptions } from '../authorization/sessions';
import type { Router, ServerEnv, Services } from '../context';
import { answerError, notFound } from '../errors';
import type { Faults } from '../faults';
import { addEventUpdates } from './event-updates';
import { addEvents } from './events';
import { faultsRoutes } from './faults';
import { addFavourites } from './favourites';
import { picturesRoutes } from './pictures';
import { addSports } from './sports';
import { addSportsCounters } from './sports-counters';
import { addTournaments } from './tournaments';

/** One file a family of resources. Updates come before events, which would take the word for an id. */
const RESOURCES = [addSports, addSportsCounters, addEventUpdates, addEvents, addTournaments, addFavourites];

interface Surroundings {
  faults: Faults;
  authorization: Required<AuthorizationOptions>;
  app?: Router;
}

function interfaceRoutes(services: Services) {
  const routes = new Hono<ServerEnv>();
  routes.use(async (context, next) => {
    const token = context.req.header('authorization')?.match(/^Bearer (.+)$/)?.[1];
    if (token) context.set('user', services.sessions.userOf(token));
    await next();
  });
  for (const addResource of RESOURCES) addResource(routes, services);
  routes.all('*', (context) => {
    throw notFound(`${context.req.method} ${context.req.path} is not known here`);
  });
  return routes;
}

export function createRoutes(services: Services, { faults, authorization, app }: Surroundings) {
  const routes = new Hono<ServerEnv>();
  routes.onError((error, context) => answerError(context, error));
  routes.notFound((context) => answerError(context, notFound(context.req.path)));

  routes.route('/sandbox', faultsRoutes(faults));
  routes.use(faults.middleware);
  routes.route('/api', interfaceRoutes(services));
  routes.route('/oauth2', authorizationRoutes(services, authorization));
  routes.route('/pictures', picturesRoutes(services));
  if (app) {
    routes.route('/phone', phoneRoutes(services));
    routes.route('/', app);
  }
  return routes;
}
