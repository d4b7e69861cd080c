import { market } from '@/markets/testing/market';
import { getRows } from './rows';

it('merges markets into the table before them only where both are of the kind that goes on', () => {
  const templates = ['G2Template', 'G2Template', 'G2Template', 'K2Template', 'G2Template'];
  const vMarkets = templates.map((template) => market(template));
  const [, ...rows] = getRows([{ vCategoryId: 1, vCategoryName: 'Totals', vMarkets }], new Set());
  expect(rows.map((row) => row.kind === 'market' && row.isMerged)).toEqual([false, true, true, false, false]);
});
