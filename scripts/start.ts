import { buildForBrowser } from './buildForBrowser';
import { choosePublicMap } from './choosePublicMap';
import { freePort } from './freePort';

const start = async () => {
  choosePublicMap();
  const webRoot = await buildForBrowser();
  const port = await freePort(Number(process.env.PORT || 4000));
  process.argv.push('--port', String(port), '--web-root', webRoot);
  await import('../local_backend/main');
};

void start();
