import { Children, Fragment, type FunctionComponent, isValidElement, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';

import * as designSystem from '../../index';
import type { IconCustomSVGProps } from '../../types/IconCustomSVGProps';
import type { Theme } from '../../types/Theme';

/** A theme whose tokens are their own names, so that the source tells `theme.colorInfo` and no colour. */
const TOKENS = Object.fromEntries(
  Object.keys(designSystem.DEFAULT_THEME).map((token) => [token, `theme.${token}`]),
) as unknown as Theme;

/** The components' own names are lost in a minified build. */
const NAMES = new Map<unknown, string>([
  [View, 'View'],
  ...Object.entries(designSystem).map(([name, part]) => [part, name] as const),
]);

const LINE_LENGTH = 100;

/** One line, or if that would be too long, a line for each part. */
const lay = (start: string, parts: readonly string[], end: string, comma = '') => {
  const line = [start, ...parts.map((part, index) => (index < parts.length - 1 ? part + comma : part)), end].join(' ');
  if (line.length <= LINE_LENGTH && !line.includes('\n')) return line;
  return [start, ...parts.map((part) => `  ${part.replaceAll('\n', '\n  ')}${comma}`), end].join('\n');
};

export const valueSource = (value: unknown): string => {
  if (isValidElement(value)) return elementSource(value);
  if (typeof value === 'string') return value.startsWith('theme.') ? value : `'${value}'`;
  if (Array.isArray(value)) {
    return lay('[', value.map(valueSource), ']', ',').replace(/^\[ (.*) \]$/, '[$1]');
  }
  if (value instanceof Date) {
    const local = new Date(value.getTime() - value.getTimezoneOffset() * 60_000).toISOString();
    return `new Date('${local.slice(0, 19).replace(/:00$/, '')}')`;
  }
  if (typeof value !== 'object' || value === null) return String(value);
  const fields = Object.entries(value).map(([name, field]) => `${name}: ${valueSource(field)}`);
  return lay('{', fields, '}', ',');
};

const propSource = ([name, value]: [string, unknown]) => {
  if (value === true) return name;
  const source = valueSource(value);
  return source.startsWith("'") ? `${name}="${source.slice(1, -1)}"` : `${name}={${source}}`;
};

const elementSource = ({ type, props }: ReactElement): string => {
  const { children, ...others } = props as { children?: ReactNode };
  if (type === Fragment) return nodeSource(children);
  const name = NAMES.get(type);
  // A page's own helper is told by what it draws.
  if (!name) return nodeSource((type as FunctionComponent<unknown>)(props) as ReactNode);

  const given = Object.entries(others).filter(([, value]) => value !== undefined);
  const attributes = given.map(propSource);
  if (children === undefined) return lay(`<${name}`, attributes, '/>');
  const content = nodeSource(children);
  const inside = content.startsWith('<') ? `\n  ${content.replaceAll('\n', '\n  ')}\n` : content;
  return `${[`<${name}`, ...attributes].join(' ')}>${inside}</${name}>`;
};

const nodeSource = (node: ReactNode): string =>
  Children.toArray(node)
    .map((child) => (typeof child === 'string' ? child : elementSource(child as ReactElement)))
    .join('\n');

/** The source of an example, as a developer would write it. */
export const exampleSource = (example: (theme: Theme) => ReactNode) => {
  const source = nodeSource(example(TOKENS));
  return example.length > 0 ? `const { theme } = useTheme();\n\n${source}` : source;
};

/** How an example declares a drawing: its path is shortened. */
export const drawingSource = (name: string, { d, ...record }: IconCustomSVGProps) =>
  `const ${name} = ${valueSource({ ...record, d: `${d.slice(0, 7)}…Z` })};`;
