import { buildForBrowser } from './buildForBrowser';
import { freePort } from './freePort';

console.log('Building the app for the browser, if it has changed …');
const webRoot = await buildForBrowser();
const port = await freePort(Number(process.env.PORT || 4000));

process.argv.push('--port', String(port), '--web-root', webRoot);
await import('../local_backend/main');
