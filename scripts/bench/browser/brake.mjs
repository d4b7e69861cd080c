/**
 * Runs a group of processes at a quarter of their speed, as on a slow device. Chromium's own throttling slows only the
 * page's main thread, not the compilation of scripts.
 */
const group = -Number(process.argv[2]);
const RUN_MS = 2;
const STOP_MS = 6;

const release = () => {
  process.kill(group, 'SIGCONT');
  process.exit();
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, release);

const stop = () => {
  process.kill(group, 'SIGSTOP');
  setTimeout(run, STOP_MS);
};
const run = () => {
  process.kill(group, 'SIGCONT');
  setTimeout(stop, RUN_MS);
};
run();
