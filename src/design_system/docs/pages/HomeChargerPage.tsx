/*
 * Documents the home charger component in its three types and with a text inside its circle. The
 * samples share one picture, imported here and passed as a prop. Both usage texts are hand-written
 * copies of the samples above them, with their own import line, so a changed prop has to be
 * changed twice.
 */
import homeCharger from '../../components/home_charger/home-charger.png';
import { HomeCharger } from '../../components/home_charger/HomeCharger';
import type { DocPageRecord } from '../DocPageRecord';
import { drawingRows, styleRow } from './propRows';

export const HomeChargerPage: DocPageRecord = {
  title: 'HomeCharger',
  blocks: [
    { text: 'A component that shows a charger on the home screen.' },

    { heading: 'Types' },
    { text: 'The types are "primary", "success" and "danger".', gap: 's' },
    {
      // The three samples differ in type and label alone. The last label is much longer than the
      // others, which shows how the component copes with long text.
      showcase: () => (
        <>
          <HomeCharger type="primary" label="Ready" image={homeCharger} />
          <HomeCharger type="success" label="Preparing" image={homeCharger} />
          <HomeCharger type="danger" label="Not Connected to Power Source" image={homeCharger} />
        </>
      ),
    },
    {
      snippet: `
import homeCharger from './home-charger.png';

<HomeCharger type="primary" label="Ready" image={homeCharger} />
<HomeCharger type="success" label="Preparing" image={homeCharger} />
<HomeCharger type="danger" label="Not Connected to Power Source" image={homeCharger} />`,
    },

    { heading: 'InfoText' },
    { text: 'An information text can be shown in the centre of the circle.', gap: 's' },
    {
      // The text asks for a tap, so the sample has a handler; it just writes to the console, and
      // the type and label stay as they are after a press.
      showcase: () => (
        <HomeCharger
          type="success"
          label="Preparing"
          infoText="Tap here to confirm charging"
          image={homeCharger}
          onPress={() => console.log('Press!!!')}
        />
      ),
    },
    {
      snippet: `
import homeCharger from './home-charger.png';

<HomeCharger
  type="success"
  label="Preparing"
  infoText="Tap here to confirm charging"
  image={homeCharger}
  onPress={() => console.log('Press!!!')}
/>`,
    },

    { heading: 'API' },
    {
      api: [
        { name: 'type', options: "'primary' | 'success' | 'danger'", description: 'Sets the type.' },
        { name: 'icon', options: 'Phosphor 2 icon', description: 'Sets a glyph of the icon set.' },
        ...drawingRows,
        { name: 'label', options: 'string', description: 'Sets the label text.' },
        { name: 'image', options: 'ImageSourcePropType', description: 'Sets the picture to show.' },
        { name: 'infoText', options: 'string', description: 'Sets the text in the centre of the circle.' },
        { name: 'onPress', options: 'void', description: 'Called when the circle in the centre is pressed.' },
        styleRow('Custom styles for the component.', 'TextStyle'),
      ],
    },
  ],
};
