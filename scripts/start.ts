import { buildForBrowser } from './buildForBrowser';
import { freePort } from './freePort';

const start = async () => {
  const webRoot = await buildForBrowser();
  const port = await freePort(Number(process.env.PORT || 4000));
  process.argv.push('--port', String(port), '--web-root', webRoot);
  await import('../local_backend/main');
};

void start();
