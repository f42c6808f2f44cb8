/*
 * Builds the documentation record for Loader, deriving its samples, snippet and option list from
 * the values of LoaderType.
 */
import { Loader } from '../../components/loader/Loader';
import { LoaderType } from '../../types/LoaderType';
import type { DocPageRecord } from '../DocPageRecord';
import { styleRow } from './propRows';

/**
 * A value added to LoaderType appears in three places without further edits: a live row, a snippet
 * line and the options text, where values a and b would read "a" | "b".
 */
const KINDS = Object.values(LoaderType);

/**
 * Draws S, M and L side by side. The style comes after the spread, so the end margin of 20 holds
 * whatever look contains.
 */
const Loaders = (look: { type?: LoaderType; color?: string }) =>
  (['S', 'M', 'L'] as const).map((size) => <Loader key={size} size={size} {...look} style={{ marginEnd: 20 }} />);

export const LoaderPage: DocPageRecord = {
  title: 'Loader',
  blocks: [
    { text: 'Shows that a component or a page is loading.' },

    { heading: 'Size' },
    { text: 'The sizes are S, M and L; S is the default.', gap: 's' },
    { example: () => <Loaders />, layout: 'tight row' },

    { heading: 'Loader color' },
    { example: ({ colorPrimary }) => <Loaders color={colorPrimary} />, layout: 'tight row' },

    { heading: 'Loader type' },
    ...KINDS.map((type) => ({ showcase: () => <Loaders type={type} />, layout: 'tight row' as const })),
    {
      snippet: `
${KINDS.map((type) => `<Loader type="${type}" />`).join('\n')}`,
    },

    {
      api: [
        { name: 'size', options: '"S" | "M" | "L"', default: 'S', description: "Sets the component's size." },
        {
          name: 'color',
          options: 'string',
          default: 'theme colorTextNormal',
          description: "Sets the component's colour.",
        },
        {
          name: 'type',
          options: KINDS.map((type) => `"${type}"`).join(' | '),
          default: 'flow',
          description: 'Chooses the kind of loader.',
        },
        styleRow('Custom styles for the component.'),
      ],
    },
  ],
};
