/*
 * Builds the documentation record for the two map markers, ClusterMarker for grouped pins and
 * PinMarker for single ones. The samples render the markers on their own, without a map, and add
 * one feature after another: glyph, current label, custom drawing, selection and progress. As on
 * the Icon page, the sample with an SVG component depends on the platform, and drawingSource
 * writes the custom drawing into the snippet. Each marker has its own property table at the end.
 */
import { operatingSystem } from '@/platform/device/operatingSystem';

import { ClusterMarker } from '../../components/map_markers/ClusterMarker';
import { PinMarker } from '../../components/map_markers/PinMarker';
import type { DocPageRecord } from '../DocPageRecord';
import { customSvgPlug } from '../drawings/customSvgs';
import { SvgComponent } from '../drawings/SvgComponent';
import { drawingSource } from '../source/exampleSource';
import { drawingRows, flagRow } from './propRows';

/**
 * The snippet strings are put together once, when the module loads, so the drawing shown as source
 * comes from the same customSvgPlug object that the live marker receives.
 */
export const MapMarkersPage: DocPageRecord = {
  title: 'Map Markers',
  blocks: [
    {
      text: 'The design system has map markers of its own, the map pins, which are made to work with the Google map view.',
    },

    { heading: 'ClusterMarker' },
    { text: 'Useful on maps that cluster their markers.', gap: 's' },
    { example: () => <ClusterMarker wrappedPins={5} /> },

    { heading: 'PinMarker' },
    { text: 'This is the default map marker. It takes glyphs of the icon set and an AC/DC label.', gap: 's' },
    {
      // Starts from a marker without props, then adds the glyph, then goes through all three
      // values that acDc accepts. Keeping the same glyph throughout leaves the label as the only
      // difference between the last three.
      example: () => (
        <>
          <PinMarker />
          <PinMarker icon="lightning-fill" />
          <PinMarker icon="lightning-fill" acDc="AC" />
          <PinMarker icon="lightning-fill" acDc="DC" />
          <PinMarker icon="lightning-fill" acDc="AC/DC" />
        </>
      ),
      layout: 'wide row',
    },

    { heading: 'PinMarker with custom or external icon' },
    { text: 'Custom icons are supported, too.', gap: 's' },
    {
      // The platform check wraps just the second marker, so a browser still shows the one drawn
      // from customSVG. There the condition yields false, which React renders as nothing;
      // elsewhere two markers appear.
      showcase: () => (
        <>
          <PinMarker customSVG={customSvgPlug} acDc="AC" />
          {operatingSystem !== 'web' && <PinMarker externalSVG={<SvgComponent />} acDc="AC" />}
        </>
      ),
    },
    {
      snippet: `
import { PlugPicture } from './PlugPicture';

${drawingSource('customSvgPlug', customSvgPlug)}

<PinMarker customSVG={customSvgPlug} acDc="AC" />
<PinMarker externalSVG={<PlugPicture />} acDc="AC" />`,
    },

    { heading: 'Selected PinMarker' },
    { text: 'Highlight styles can show that a marker is the active one.', gap: 's' },
    { example: () => <PinMarker selected /> },

    { heading: 'PinMarker with progress indicator' },
    { text: 'The marker can draw a progress bar or a progress circle of the length that it is given.', gap: 's' },
    {
      // The markers build up from left to right: progress alone, then with a glyph, then with a
      // glyph and a current label. That shows the bar beside each combination of content.
      showcase: () => (
        <>
          <PinMarker progressType="bar" availability="1,9,0" />
          <PinMarker progressType="bar" icon="lightning-fill" availability="1,1,0" />
          <PinMarker progressType="bar" icon="lightning-fill" acDc="AC" availability="3,1,0" />
        </>
      ),
      layout: 'wide row',
    },
    {
      // Repeats the build-up of the bar row with the circle style, so the two styles can be
      // compared marker by marker. Content added to one row should be added to the other to keep
      // that pairing.
      showcase: () => (
        <>
          <PinMarker progressType="circle" availability="9,1,0" />
          <PinMarker progressType="circle" icon="lightning-fill" availability="1,1,0" />
          <PinMarker progressType="circle" icon="lightning-fill" acDc="AC" availability="3,1,0" />
        </>
      ),
      layout: 'wide row',
    },
    {
      snippet: `
<PinMarker progressType="bar" progressPercentage={10} />
<PinMarker progressType="bar" icon="lightning-fill" progressPercentage={50} />
<PinMarker progressType="bar" icon="lightning-fill" acDc="AC" progressPercentage={75} />

<PinMarker progressType="circle" progressPercentage={10} />
<PinMarker progressType="circle" icon="lightning-fill" progressPercentage={50} />
<PinMarker progressType="circle" icon="lightning-fill" acDc="AC" progressPercentage={75} />`,
    },

    { heading: 'ClusterMarker API' },
    {
      api: [{ name: 'wrappedPins', options: 'number', description: 'The number of ordinary markers in the cluster.' }],
      gap: 'l',
    },

    { heading: 'PinMarker API' },
    {
      api: [
        { name: 'icon', options: 'Phosphor 2 icon', description: 'Sets a glyph of the icon set.' },
        ...drawingRows,
        {
          name: 'acDc',
          options: "'AC' | 'DC' | 'AC/DC'",
          description: 'Sets the small text that tells alternating from direct current.',
        },
        {
          name: 'progressType',
          options: "'bar' | 'circle'",
          default: "'bar'",
          description: 'Chooses the style of the progress element.',
        },
        {
          name: 'progressPercentage',
          options: 'number | null',
          default: 'null',
          description: 'When set to a number, a progress bar of that length is drawn.',
        },
        flagRow('selected', 'When true, the marker gets highlight styles.'),
      ],
    },
  ],
};
