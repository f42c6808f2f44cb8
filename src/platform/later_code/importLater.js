// Every `import()` of the app goes through here (see metro.config.js). In the browser the app starts while the page still
// loads the code that later screens share; imports wait for that.
const asyncRequire = require('expo/internal/async-require-module');

const isPageLoading = ['loading', 'interactive'].includes(globalThis.document?.readyState);
const pageLoaded = isPageLoading
  ? new Promise((resolve) => {
      globalThis.addEventListener('DOMContentLoaded', resolve);
      globalThis.addEventListener('load', resolve);
    })
  : Promise.resolve();

module.exports = (...code) => pageLoaded.then(() => asyncRequire(...code));
