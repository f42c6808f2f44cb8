import { readFileSync } from 'node:fs';
import { eachMapping, TraceMap } from '@jridgewell/trace-mapping';

/** The rest of a script when the parts from these sources are cut out. */
export const codeWithout = (sources: RegExp, script: string): string => {
  const lines = readFileSync(script, 'utf8').split('\n');
  const pieces = lines.map((): { column: number; isKept: boolean }[] => [{ column: 0, isKept: true }]);
  eachMapping(new TraceMap(readFileSync(`${script}.map`, 'utf8')), ({ generatedLine, generatedColumn, source }) => {
    pieces[generatedLine - 1]?.push({ column: generatedColumn, isKept: !sources.test(source ?? '') });
  });
  return lines
    .map((line, at) =>
      (pieces[at] ?? [])
        .map(({ column, isKept }, index, all) => (isKept ? line.slice(column, all[index + 1]?.column) : ''))
        .join(''),
    )
    .join('\n');
};
