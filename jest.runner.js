const run = require('jest-circus/runner');

// A worker with nothing left to do frees all its memory bit by bit, for so long that Jest takes it for stuck.
if (process.send) process.once('beforeExit', () => process.exit());

module.exports = (globalConfig, config, environment, ...rest) => {
  // The stored state is written by a timer that goes on after the last change: no test waits for its end.
  const { setInterval: start } = environment.global;
  environment.global.setInterval = (...given) => start(...given).unref();
  return run(globalConfig, config, environment, ...rest);
};
