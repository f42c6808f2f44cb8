import * as designSystem from '../../index';

/** Puts the import of what the source takes from the design system in front of it. */
export const withImport = (source: string) => {
  const names = Object.keys(designSystem).filter((name) => new RegExp(`<${name}\\b|\\b${name}\\(`).test(source));
  if (names.length === 0 || source.includes("from '@/design_system'")) return source;
  const gap = source.startsWith('import ') ? '\n' : '\n\n';
  return `import { ${names.sort().join(', ')} } from '@/design_system';${gap}${source}`;
};
