import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

// Node compresses with the highest quality by default.
const compress = promisify(brotliCompress);

/**
 * Writes a compressed copy beside each script with a hash in its name, such as `index-0123….js.br`. A web server that
 * sends these copies doesn't compress the scripts itself, and users load less. Other files get no copy, because hosts
 * may edit them.
 */
export async function writeBrotliCopies(folder) {
  const names = readdirSync(folder, { recursive: true }).filter((name) => /-[0-9a-f]{32}\.js$/.test(name));
  await Promise.all(
    names.map(async (name) => {
      const file = join(folder, name);
      writeFileSync(`${file}.br`, await compress(readFileSync(file)));
    }),
  );
}
