import { buildForBrowser } from './buildForBrowser';
import { choosePublicMap } from './choosePublicMap';
import { freePort } from './freePort';

/** In real time the first figures would take a quarter of a minute, and the bill half a minute. */
const DEMO_SPEED = '5';

const start = async () => {
  await choosePublicMap();
  const webRoot = await buildForBrowser();
  const port = await freePort(Number(process.env.PORT || 4000));
  process.argv.push('--port', String(port), '--speed', DEMO_SPEED, '--web-root', webRoot);
  await import('../local_backend/main');
};

void start();
