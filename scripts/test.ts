import { programCheck } from './checks/programCheck';
import { roads } from './checks/roads';
import { runChecks } from './checks/runChecks';
import { unitTests } from './checks/unitTests';

const phoneBundles = programCheck('expo', 'export', '--platform=android', '--platform=ios', '--output-dir=dist/phones');

void runChecks([
  {
    types: programCheck('tsc', '--noEmit'),
    lint: programCheck('oxlint'),
    format: programCheck('oxfmt', '--check'),
    'unused code': programCheck('knip'),
    'the app on Android and iOS': unitTests('--config=phones/jest.config.js'),
  },
  // Not beside the browser build, which uses all cores: some unit tests depend on when a late answer comes.
  { 'unit tests': unitTests(), roads, 'bytecode for Android and iOS': phoneBundles },
]);
