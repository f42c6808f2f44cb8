// Every `import()` of the app goes through here (see metro.config.js). In the browser the app starts while the page
// still loads the code that later screens share. Imports wait for that code, and ask for it again when it didn't come.
const asyncRequire = require('expo/internal/async-require-module');

const page = globalThis.document;

/** How often a script was asked for in vain. */
const failures = new Map();
const noteFailure = (address) => failures.set(address, (failures.get(address) ?? 0) + 1);

/** Browser and bundler keep an answer that was no code, such as a web page: each new try has an address of its own. */
const freshAddress = (address) =>
  failures.has(address) ? `${address}${address.includes('?') ? '&' : '?'}try=${failures.get(address)}` : address;

const loaded = (script, address) =>
  new Promise((resolve, reject) => {
    // A web page that comes in place of the code arrives without an error, and only fails to run.
    let isCode = true;
    const notice = ({ filename }) => {
      if (filename === script.src) isCode = false;
    };
    const settle = ({ type }) => {
      removeEventListener('error', notice);
      if (type === 'load' && isCode) return resolve();
      noteFailure(address);
      reject(new Error(`Could not load ${address}`));
    };
    addEventListener('error', notice);
    script.addEventListener('load', settle);
    script.addEventListener('error', settle);
  });

const sharedScript = page?.querySelector('script[src*="/__common-"]');
const isStillToRun =
  sharedScript && page.currentScript?.compareDocumentPosition(sharedScript) === page.DOCUMENT_POSITION_FOLLOWING;

let sharedCode;
const waitFor = (script) => {
  sharedCode = loaded(script, sharedScript.src);
  sharedCode.catch(() => (sharedCode = undefined));
  return sharedCode;
};
const askAgain = () =>
  waitFor(page.head.appendChild(Object.assign(page.createElement('script'), { src: freshAddress(sharedScript.src) })));

if (isStillToRun) void waitFor(sharedScript);
else sharedCode = Promise.resolve();

module.exports = (id, paths, name) =>
  (sharedCode ?? askAgain()).then(() => {
    const address = paths?.[id];
    if (!address) return asyncRequire(id, paths, name);
    return asyncRequire(id, { ...paths, [id]: freshAddress(address) }, name).catch((error) => {
      noteFailure(address);
      throw error;
    });
  });
