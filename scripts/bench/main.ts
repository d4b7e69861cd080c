import { openBrowserRows } from './browser';
import { outcomesRows } from './outcomes';

const NAME_WIDTH = 72;

const write = (...[name, measured, limit]: [string, string, string]) =>
  console.log(name.padEnd(NAME_WIDTH), measured.padStart(9), limit.padStart(9));

async function main() {
  const browser = await openBrowserRows();
  write('', 'measured', 'at most');
  for (const { name, measure, limit } of [...outcomesRows, ...browser.rows]) {
    const measured = await measure();
    write(name, String(Number(measured.toPrecision(3))), `${limit} ${measured > limit ? '✗' : '✓'}`);
    if (measured > limit) process.exitCode = 1;
  }
  await browser.close();
}

void main();
