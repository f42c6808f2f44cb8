// The linter loads this without a compiler, so this folder is plain JavaScript.
const path = require('node:path');
const { wrongDoor } = require('./wrongDoor');

const ROOT = path.join(__dirname, '..', '..');

const doors = {
  create: (context) => {
    const file = path.relative(ROOT, context.filename).replaceAll(path.sep, '/');
    const check = ({ source }) => {
      const reason = typeof source?.value === 'string' && wrongDoor(file, source.value);
      if (reason) context.report({ node: source, message: `${reason} (see scripts/lint/rooms.js)` });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
      TSImportType: check,
      CallExpression: ({ callee, arguments: [source] }) => callee.name === 'require' && check({ source }),
    };
  },
};

const MOVES = /^(?:navigate|goBack|pop|popTo|popToTop|push|replace|reset|dispatch)$/;
const OPENS = /^(?:navigate|goBack)/;
const WAITS = /^(?:then|catch|finally)$/;
const ENDS = /^(?:signal|sameUser)$/;

/** After an `await` the user may be elsewhere: code that then opens a screen has to ask whether they are there. */
const visits = {
  create: (context) => {
    // For each function around the current code: has it waited, and asked since then whether the user is there?
    const functions = [];
    const enter = ({ parent }) =>
      void functions.push({ hasWaited: WAITS.test(parent.callee?.property?.name), hasAsked: false });
    const leave = () => void functions.pop();
    const report = (node, message) => context.report({ node, message: `${message} (see src/shared/visit)` });
    return {
      FunctionDeclaration: enter,
      FunctionExpression: enter,
      ArrowFunctionExpression: enter,
      'FunctionDeclaration:exit': leave,
      'FunctionExpression:exit': leave,
      'ArrowFunctionExpression:exit': leave,
      'AwaitExpression:exit': () => Object.assign(functions.at(-1) ?? {}, { hasWaited: true, hasAsked: false }),
      CallExpression: (node) => {
        const { object, property, name = property?.name } = node.callee;
        const here = functions.at(-1);
        if (name === 'isFocused' && context.filename.includes('/features/')) report(node, 'Ask `visit.isHere()`');
        if (object?.name === 'userStay' && ENDS.test(name) && context.filename.includes('/components/'))
          report(node, 'Ask `visit.isHere()`, or wrap what is done later in `userStay.forThisUser`');
        if (name === 'isHere' && here) here.hasAsked = true;
        const opens = object ? object.name === 'navigation' && MOVES.test(name) : OPENS.test(name);
        if (opens && here?.hasWaited && !here.hasAsked)
          report(node, 'The user may be elsewhere: ask `visit.isHere()`, or close by `useLeave()`');
      },
    };
  },
};

const SHOWS_EARLY = /\bdispatch\([^;]*\bqueryFulfilled\b/;

/** What a screen shows before the backend has made it, and takes back after a failure, may be so all the same. */
const news = {
  create: (context) => ({
    ObjectExpression: ({ properties }) => {
      const member = (name) => properties.find(({ key }) => key?.name === name);
      const start = member('onQueryStarted');
      if (start && !member('invalidatesTags') && SHOWS_EARLY.test(context.sourceCode.getText(start)))
        context.report({
          node: start,
          message: 'After a failure nobody knows what the backend holds: have it read again by `invalidatesTags`',
        });
    },
  }),
};

module.exports = { meta: { name: 'house' }, rules: { doors, news, visits } };
