import { html, raw } from 'hono/html';
import type { World } from '../../world';
import { type PageAppearance, page } from '../page';

const DAY = 24 * 3_600_000;
const SHOWN = 12;

const STYLE = raw(`<style>
  table { width: 100%; border-spacing: 0 8px; }
  td { padding: 12px; background: var(--field); }
  td:first-child { border-radius: 16px 0 0 16px; }
  td:last-child { border-radius: 0 16px 16px 0; font-weight: 600; white-space: nowrap; text-align: right; }
</style>`);

/** A page with the latest results of one league. */
export function statisticsPage(world: World, look: PageAppearance) {
  const { russian } = look;
  const { results } = world;
  const now = world.now();
  const locale = russian ? 'ru' : 'en';
  const period = { scheduledFrom: now - 2 * DAY, scheduledTo: now };
  const [league] = results.count(period).byTournament;
  const ended = { ...period, tournamentIds: league && [league.id], completionStatus: 'ENDED' as const };
  const records = (league ? results.find(ended, locale) : [])
    .slice(-SHOWN)
    .reverse()
    .flatMap((id) => results.record(id, locale) ?? []);
  const title = records[0]?.tournament.name ?? (russian ? 'Результатов пока нет' : 'No results yet');
  return page(
    look,
    title,
    html`${STYLE}
      <table>
        ${records.map(({ competitors, basicStatistics }) => {
          const { homeScore, awayScore } = basicStatistics?.currentScore ?? {};
          return html`<tr>
            <td>${competitors.map(({ name }) => name).join(' – ')}</td>
            <td>${basicStatistics ? `${homeScore} : ${awayScore}` : '–'}</td>
          </tr>`;
        })}
      </table>`,
  );
}
