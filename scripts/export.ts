import { exportForBrowser } from './exportForBrowser';

const FOLDER = 'dist/site';

console.log('Building the app for the browser …');
void exportForBrowser(FOLDER).then(() => console.log(`Serve ${FOLDER}/, with index.html for every unknown path.`));
