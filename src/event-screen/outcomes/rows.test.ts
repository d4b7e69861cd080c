import { market } from '@/markets/testing/market';
import { getRows } from './rows';

it('merges two markets into one table only if both have a layout that allows it', () => {
  const templates = ['G2Template', 'G2Template', 'G2Template', 'K2Template', 'G2Template'];
  const vMarkets = templates.map((template) => market(template));
  const [, ...rows] = getRows([{ vCategoryId: 1, vCategoryName: 'Totals', vMarkets }], new Set());
  expect(rows.map((row) => row.kind === 'market' && row.isMerged)).toEqual([false, true, true, false, false]);
});
