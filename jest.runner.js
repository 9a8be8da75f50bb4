// At its end a worker gives up to a gigabyte of modules back, and Jest takes one that needs more than half a second
// for that to have something open. Killed, it is gone at once; all it had to say has been said.
if (process.argv[1]?.includes('jest-worker'))
  process.once('exit', () => process.kill(process.pid, 'SIGKILL'));

module.exports = require('jest-circus/runner');
