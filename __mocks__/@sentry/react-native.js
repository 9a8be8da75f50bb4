// The package itself cannot be loaded by tests.
module.exports = { init() {}, captureException() {} };
