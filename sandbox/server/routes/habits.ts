import { Hono } from 'hono';
import { createHabits, type Habits, readHabits } from '../habits';

/**
 * Changes settings of this server, such as rounding errors in odds, while the app is running:
 *   curl -X POST 'localhost:4100/sandbox/habits?computedOdds&listDelayMs=3000'
 *   curl -X DELETE 'localhost:4100/sandbox/habits'
 */
export const habitsRoutes = (habits: Habits) =>
  new Hono()
    .post('/habits', (context) => {
      Object.assign(habits, readHabits(new URL(context.req.url).search));
      return context.body(null, 204);
    })
    .delete('/habits', (context) => {
      Object.assign(habits, createHabits());
      return context.body(null, 204);
    });
