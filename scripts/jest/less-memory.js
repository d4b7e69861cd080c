// Let Node free the memory of finished tests earlier. Otherwise, Jest's worker processes use over a gigabyte each, and can
// take so long to exit that Jest prints "A worker process has failed to exit gracefully".
require('node:v8').setFlagsFromString('--heap-growing-percent=20');
