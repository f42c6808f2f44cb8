/*
 * Documents the connector tile in its small and large layouts, with its filter checkbox, without a
 * title and with sharp corners. Filters is the one sample with state, since its checkbox needs a
 * value to reflect, and the usage text repeats it by hand. The others are fixed markup, with one
 * pair of tiles reused for both sizes. The list of connector variants in the API table is imported
 * and not written here.
 */
import { useState } from 'react';

import { ConnectorBox } from '../../components/connector_box/ConnectorBox';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow } from './propRows';
import { CONNECTOR_VARIANTS } from './connectorVariants';

/**
 * Shows the checkbox on an available and on an unavailable tile. Neither sets details, as that
 * text is not shown on a tile with a filter.
 */
const Filters = () => {
  // Starts ticked. The setter goes straight to onFilterPress, which hands over the new boolean, so
  // a press that reports false unticks the first tile on the next render.
  const [checked, setChecked] = useState(true);
  // The second tile has neither a value nor a handler for its filter, because active is false
  // there and that disables the checkbox.
  return (
    <>
      <ConnectorBox
        size="L"
        connectorVariant="type1"
        title="Type 1"
        hasFilter
        filterChecked={checked}
        onFilterPress={setChecked}
      />
      <ConnectorBox size="L" connectorVariant="type1" title="Type 1" hasFilter active={false} />
    </>
  );
};

/** An available connector and one that isn't. */
const Pair = ({ size }: { size: 'S' | 'L' }) => (
  <>
    <ConnectorBox size={size} connectorVariant="type1" title="Type 1" details="40kW DC" active />
    <ConnectorBox size={size} connectorVariant="type2" title="Type 2" details="40kW DC" active={false} />
  </>
);

export const ConnectorBoxPage: DocPageRecord = {
  title: 'ConnectorBox',
  blocks: [
    { text: 'A tile for one connector, with two distinct layouts that serve different purposes.' },

    { heading: 'Small ConnectorBox' },
    { example: () => <Pair size="S" /> },

    { heading: 'Large ConnectorBox' },
    { example: () => <Pair size="L" /> },

    { heading: 'Large ConnectorBox with Filter' },
    {
      text: 'Only large boxes support the checkbox that filters by type. The "hasFilter" flag adds it under the icon, further props set its value and handle its presses, and the "active" flag enables or disables it.',
      gap: 's',
    },
    { text: 'The "details" text does not work on a box with a filter.', gap: 's' },
    { showcase: Filters },
    {
      snippet: `
const [checked, setChecked] = useState(true);

<ConnectorBox
  size="L"
  connectorVariant="type1"
  title="Type 1"
  hasFilter
  filterChecked={checked}
  onFilterPress={setChecked}
/>
<ConnectorBox size="L" connectorVariant="type1" title="Type 1" hasFilter active={false} />`,
    },

    { heading: 'Optional Title' },
    { text: 'The title is optional. Without it only the details show under the connector icon.', gap: 's' },
    {
      // Both tiles leave out the title, so only the details appear under the icon, once for an
      // available connector and once for an unavailable one.
      example: () => (
        <>
          <ConnectorBox size="L" connectorVariant="type2" details="40kW DC" active />
          <ConnectorBox size="L" connectorVariant="chademo" details="150kW DC" active={false} />
        </>
      ),
    },

    { heading: 'Sharp Border' },
    { text: 'The "sharpBorder" prop switches a box from its rounded corners to sharp ones.', gap: 's' },
    {
      // Four tiles come from four booleans, which alternate between available and unavailable. As
      // the values repeat, they can't serve as keys, so the index does.
      example: () =>
        [true, false, true, false].map((active, index) => (
          <ConnectorBox
            key={index}
            size="L"
            connectorVariant="type1"
            title="Type 1"
            sharpBorder
            active={active}
            style={{ width: 'auto' }}
          />
        )),
      layout: 'row',
    },

    { heading: 'API' },
    {
      api: [
        {
          name: 'connectorVariant',
          options: CONNECTOR_VARIANTS,
          default: 'schuko',
          description: 'Chooses the connector icon that is drawn.',
        },
        {
          name: 'title',
          options: 'string (optional)',
          description: 'Sets the title text. Without it only the details are shown.',
        },
        {
          name: 'details',
          options: 'string',
          description: 'Sets an additional text under the title. It is shown only when there is no filter.',
        },
        { name: 'size', options: "'S' | 'L'", default: "'S'", description: 'Sets the size of the box.' },
        {
          name: 'active',
          options: 'boolean',
          default: 'true',
          description: 'Shows through the styles of the box whether the connector is available.',
        },
        flagRow('hasFilter', 'When true, the box draws a checkbox.'),
        flagRow('filterChecked', 'Sets the value of the filter checkbox.'),
        {
          name: 'onFilterPress',
          options: '(newState: boolean) => void',
          description: 'Called after an interaction with the checkbox.',
        },
        { name: 'style', options: 'ViewStyle', description: 'Custom styles for the wrapper of the box.' },
        { name: 'all View props', description: 'The wrapper of the box accepts every prop of View.' },
      ],
    },
  ],
};
