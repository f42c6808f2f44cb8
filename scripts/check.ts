import { programCheck } from './checks/programCheck';
import { runChecks } from './checks/runChecks';
import { unitTests } from './checks/unitTests';

// The arguments name folders or files to check; without any, the tests of everything that differs from main run.
const places = process.argv.slice(2);

void runChecks([
  { types: programCheck('tsc', '--noEmit'), lint: programCheck('oxlint', ...places) },
  { format: programCheck('oxfmt', '--check', ...places) },
  { 'unit tests': unitTests('--passWithNoTests', ...(places.length > 0 ? places : ['--changedSince=main'])) },
]);
