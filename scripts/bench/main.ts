import { measureRatio } from './measure';
import { outcomesRows } from './outcomes';

const rows = [...outcomesRows];

const results = rows.map((row) => ({ ...row, ratio: measureRatio(row) }));

const width = Math.max(...rows.map(({ name }) => name.length));
const write = (...cells: [string, string, string]) =>
  console.log(cells[0].padEnd(width), cells[1].padStart(9), cells[2].padStart(9));

write('Cost of the first, with the second as 1', 'measured', 'at most');
for (const { name, ratio, limit } of results) {
  write(name, ratio.toPrecision(3), `${limit} ${ratio > limit ? '✗' : '✓'}`);
}
process.exitCode = results.some(({ ratio, limit }) => ratio > limit) ? 1 : 0;
