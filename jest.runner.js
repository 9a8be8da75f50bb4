const run = require('jest-circus/runner');

// A worker that ends frees its memory bit by bit, for so long that Jest takes it for stuck: the system is quicker.
if (process.send) process.once('exit', () => process.kill(process.pid, 'SIGKILL'));

module.exports = (globalConfig, config, environment, ...rest) => {
  // The stored state is written by a timer that goes on after the last change: no test waits for its end.
  const { setInterval: start } = environment.global;
  environment.global.setInterval = (...given) => start(...given).unref();
  // Nor for what the app does much later, such as looking again for a comment whose answer was lost.
  const { setTimeout: wait } = environment.global;
  environment.global.setTimeout = Object.assign((work, pause, ...given) => {
    const timer = wait(work, pause, ...given);
    return pause >= 10_000 ? timer.unref() : timer;
  }, wait);
  // Only the true process moves its clocks to another time zone; a test has a copy of its settings.
  const { TZ: home = '' } = process.env;
  const setTimeZone = (zone) => (process.env.TZ = zone);
  environment.global.setTimeZone = setTimeZone;
  return run(globalConfig, config, environment, ...rest).finally(() => setTimeZone(home));
};
