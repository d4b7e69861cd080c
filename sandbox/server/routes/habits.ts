import { Hono } from 'hono';
import { createHabits, type Habits, readHabits } from '../habits';

/**
 * Changes how the simulated server behaves while it runs. For example, `computedOdds` adds rounding errors to odds:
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
