const { testEnvironment } = require('jest-expo/jest-preset');

// Left to end by itself, a worker first takes its whole memory apart. That can last longer than the
// half second that Jest waits before it warns of tests that leak.
if (process.env.JEST_WORKER_ID && process.send) process.once('exit', () => process.exit());

module.exports = require(testEnvironment);
