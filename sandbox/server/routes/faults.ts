import { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { invalidRequest } from '../errors';
import type { Faults } from '../faults';
import { parseId } from '../query';

const isErrorStatus = (status: number): status is ContentfulStatusCode => status >= 400 && status <= 599;

/**
 * Simulates failures of the server while the app is running. sandbox/server/faults.ts explains the parameters.
 *   curl -X POST 'localhost:4100/sandbox/faults?path=/api/events*&status=500&times=3'
 *   curl -X POST 'localhost:4100/sandbox/faults?delay=5000&every=4'
 *   curl -X POST 'localhost:4100/sandbox/faults?path=/api/bets&method=POST&cut=true&times=1' (or hangUp=true)
 *   curl -X POST 'localhost:4100/sandbox/faults?path=/api/events&without=items.0.tournament.name'
 *   curl -X POST 'localhost:4100/sandbox/faults?path=/api/events/updates&silent=true&times=1'
 *   curl -X POST 'localhost:4100/sandbox/faults?streams=drop' (or garble, silence, refuse)
 *   curl -X DELETE 'localhost:4100/sandbox/faults'
 */
export const faultsRoutes = (faults: Faults) =>
  new Hono()
    .post('/faults', (context) => {
      const { path, method, code, status, delay, times, every, without, silent, cut, hangUp, streams } =
        context.req.query();
      if (streams === 'drop') faults.dropStreams();
      else if (streams === 'garble') faults.garbleStreams();
      else if (streams === 'silence') faults.silenceStreams();
      else if (streams === 'refuse') faults.refuseCursors();
      else if (streams) throw invalidRequest('streams is drop, garble, silence or refuse');
      else {
        const number = (text: string | undefined, name: string) => (text ? parseId(text, name) : undefined);
        const errorStatus = number(status, 'status');
        if (errorStatus !== undefined && !isErrorStatus(errorStatus)) {
          throw invalidRequest('status is between 400 and 599');
        }
        faults.add({
          path,
          method,
          code,
          cut: cut === 'true',
          hangUp: hangUp === 'true',
          status: errorStatus,
          delay: number(delay, 'delay'),
          times: number(times, 'times'),
          every: number(every, 'every'),
          without,
          silent: silent === 'true',
        });
      }
      return context.body(null, 204);
    })
    .delete('/faults', (context) => {
      faults.clear();
      return context.body(null, 204);
    });
