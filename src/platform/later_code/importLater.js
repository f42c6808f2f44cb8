// Every `import()` of the app goes through here (see metro.config.js). In the browser the app starts while the page still
// loads the code that later screens share; imports wait for that, and ask for it again when it didn't come.
const asyncRequire = require('expo/internal/async-require-module');

const page = globalThis.document;

const loaded = (script) =>
  new Promise((resolve, reject) => {
    script.addEventListener('load', resolve);
    script.addEventListener('error', () => reject(new Error(`Could not load ${script.src}`)));
  });

const sharedScript = page?.querySelector('script[src*="/__common-"]');
const isStillToRun =
  sharedScript && page.currentScript?.compareDocumentPosition(sharedScript) === page.DOCUMENT_POSITION_FOLLOWING;

let sharedCode;
const waitFor = (script) => {
  sharedCode = loaded(script);
  sharedCode.catch(() => (sharedCode = undefined));
  return sharedCode;
};
const askAgain = () =>
  waitFor(page.head.appendChild(Object.assign(page.createElement('script'), { src: sharedScript.src })));

if (isStillToRun) void waitFor(sharedScript);
else sharedCode = Promise.resolve();

module.exports = (...code) => (sharedCode ?? askAgain()).then(() => asyncRequire(...code));
