/**
 * Stops a group of processes three quarters of the time, as if all of their machine were slow. The browser's own brake
 * holds the page's main thread alone: its scripts would still be compiled at full speed.
 */
const group = -Number(process.argv[2]);
const RUNS = 2;
const STANDS = 6;

const release = () => {
  process.kill(group, 'SIGCONT');
  process.exit();
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, release);

const stand = () => {
  process.kill(group, 'SIGSTOP');
  setTimeout(run, STANDS);
};
const run = () => {
  process.kill(group, 'SIGCONT');
  setTimeout(stand, RUNS);
};
run();
