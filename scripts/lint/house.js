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

module.exports = { meta: { name: 'house' }, rules: { doors } };
