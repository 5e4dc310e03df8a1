// Plays the journeys in a browser, most of them on the demo; `npm run e2e -- some words` plays those
// whose file names match.
import { jestWithDemoBuild } from './jestWithDemoBuild.mjs';

process.exitCode = await jestWithDemoBuild(
  ['--config', 'tests/journeys/jest.config.js', ...process.argv.slice(2)],
  { withHosted: true },
);
