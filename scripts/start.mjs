// The development server. With no backend configured, Kavo runs on its demo backend.
import { runExpo } from './runExpo.mjs';

await runExpo(['start', ...process.argv.slice(2)], {
  env: { EXPO_PUBLIC_ALLOW_DEMO: process.env.EXPO_PUBLIC_ALLOW_DEMO ?? '1', CI: '' },
});
