/*
 * Builds the documentation record for the select box, from a card choice through description,
 * error, delete and custom drawing samples to the props table. Where a sample uses showcase, its
 * source is given by a separate snippet string that must be kept in step by hand. The drawing
 * snippet is partly generated: drawingSource receives the same customSvgPlug object that the live
 * sample draws, so both start from one definition. Shared table rows come from propRows and are
 * spread into this page's own list.
 */
import { useState } from 'react';

import { operatingSystem } from '@/platform/device/operatingSystem';

import { SelectBox } from '../../components/select_box/SelectBox';
import type { DocPageRecord } from '../DocPageRecord';
import { customSvgPlug } from '../drawings/customSvgs';
import { SvgComponent } from '../drawings/SvgComponent';
import { drawingSource } from '../source/exampleSource';
import { drawingRows } from './propRows';

/**
 * The boxes share one state value and derive checked from it, so choosing one unchecks the other.
 * After a press on the second box card is 'master', giving false for the first comparison and true
 * for the second. The live pair takes its spacing from the block's 'tight stack' layout, whereas
 * the snippet writes a marginBottom, since copied code has no such block around it.
 */
const Cards = () => {
  // Starting at 'visa' means one box is checked from the first render, and the type leaves no
  // value for an empty choice.
  const [card, setCard] = useState<'visa' | 'master'>('visa');
  return (
    <>
      <SelectBox title="Visa **3224" icon="credit-card" checked={card === 'visa'} onPress={() => setCard('visa')} />
      <SelectBox
        title="Master **3224"
        icon="credit-card"
        checked={card === 'master'}
        onPress={() => setCard('master')}
      />
    </>
  );
};

export const SelectBoxPage: DocPageRecord = {
  title: 'SelectBox',
  blocks: [
    {
      text: 'SelectBox helps to list various kinds of options, with the ability to mark and highlight the currently selected one.',
    },

    { heading: 'Minimal setup and binding' },
    {
      text: 'The basic configuration of SelectBox requires a title, icon and checked-state value binding, that resambles the one of Checkbox and RadioButton.',
    },
    { showcase: Cards, layout: 'tight stack' },
    {
      snippet: `
const Example = () => {
  const [card, setCard] = useState<'visa' | 'master'>('visa');
  return (
    <>
      <SelectBox
        title="Visa **3224"
        icon="credit-card"
        checked={card === 'visa'}
        onPress={() => setCard('visa')}
        style={{ marginBottom: theme.spacingXS }}
      />
      <SelectBox
        title="Master **3224"
        icon="credit-card"
        checked={card === 'master'}
        onPress={() => setCard('master')}
      />
    </>
  );
};`,
    },

    { heading: 'Description Text' },
    {
      // No checked or onPress is passed, so this sample shows the extra text without taking part
      // in a selection.
      example: () => (
        <SelectBox title="Visa **3224" description="This is a credit card description" icon="credit-card" />
      ),
    },

    { heading: 'Error State' },
    { example: () => <SelectBox title="Visa **3224" error icon="credit-card" /> },

    { heading: 'Delete Button' },
    {
      text: 'If an "onDeletePress" event handler is provided, the SelectBox will render a dedicated ButtonIcon to emit delete actions.',
    },
    {
      // Passing onDeletePress is what makes the delete button appear, according to the text above.
      // The handler just logs, so the box stays in place after a press.
      showcase: () => (
        <SelectBox title="Visa **3224" icon="credit-card" onDeletePress={() => console.log('Delete SelectBox')} />
      ),
    },
    {
      snippet: `
<SelectBox
  title="Visa **3224"
  icon="credit-card"
  onDeletePress={() => console.log('Delete SelectBox')}
/>`,
    },

    { heading: 'Custom SVG Object & External SVG' },
    { text: 'Custom SVGs can be used instead of the FontAwesome icons.' },
    {
      // The external drawing is left out on web. There the condition yields false, which React
      // renders as nothing, so the custom drawing stands alone; on other platforms both boxes
      // appear.
      showcase: () => (
        <>
          <SelectBox title="Custom SVG" customSVG={customSvgPlug} />
          {operatingSystem !== 'web' && <SelectBox title="External SVG" externalSVG={<SvgComponent />} />}
        </>
      ),
      layout: 'tight stack',
    },
    {
      snippet: `
import { PlugPicture } from './PlugPicture';

${drawingSource('customSvgPlug', customSvgPlug)}

<SelectBox title="Custom SVG" customSVG={customSvgPlug} />
<SelectBox title="External SVG" externalSVG={<PlugPicture />} />`,
    },

    { heading: 'API' },
    {
      api: [
        { name: 'title', options: 'string', description: 'Sets the title text.' },
        { name: 'description', options: 'string', description: 'Sets the description text.' },
        { name: 'icon', options: 'FontAwesome 6 icon', description: 'Set a FontAwesome 6 icon.' },
        ...drawingRows,
        { name: 'checked', options: 'boolean', description: 'Indicates if the SelectBox control is checked.' },
        { name: 'error', options: 'boolean', description: 'Whether to style the SelectBox with error style.' },
        { name: 'onPress', options: '() => void', description: 'Called after interaction with the SelectBox.' },
        {
          name: 'onDeletePress',
          options: '() => void',
          description:
            'Called, after the delete button has been pressed. Press events are not emitted for checked SelectBox.',
        },
        { name: 'all View props', description: 'The SelectBox wrapper element supports all View props.' },
      ],
    },
  ],
};
