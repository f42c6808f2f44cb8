// Every `import()` of the app goes through here (see metro.config.js). In the browser the app starts while the page still
// loads the code that later screens share; imports wait for that.
const asyncRequire = require('expo/internal/async-require-module');

const page = globalThis.document;

const isPageLoaded =
  !page || page.readyState === 'complete'
    ? Promise.resolve()
    : new Promise((resolve) => {
        page.addEventListener('DOMContentLoaded', resolve);
        globalThis.addEventListener('load', resolve);
      });

module.exports = (...code) => isPageLoaded.then(() => asyncRequire(...code));
