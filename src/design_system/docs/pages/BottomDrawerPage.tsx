/*
 * Documents the bottom drawer with prose, usage text, an API table and one live sample that can be
 * operated on the page. The sample's drawer and its two buttons share a single ref: it is passed
 * to the drawer, and the press handlers call the methods found on it. The page record takes the
 * sample as a component, so its hook runs when it is rendered and not when the module loads.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { BottomDrawer, type BottomDrawerHandle } from '../../components/bottom_drawer/BottomDrawer';
import { Button } from '../../components/button/Button';
import { Typography } from '../../components/typography/Typography';
import type { DocPageRecord } from '../DocPageRecord';

const Example = () => {
  // Starts as null, and a handle can only be there once the drawer is mounted, which is why both
  // handlers use optional chaining: a press before that does nothing instead of throwing. Changing
  // a ref causes no render, so nothing shown here may depend on it.
  const drawer = useRef<BottomDrawerHandle>(null);
  // The fixed height of 280 gives the sample its own frame, and the hidden overflow clips what the
  // drawer draws beyond it. Without the clipping, its content could show over neighbouring blocks
  // of the page.
  return (
    <View style={{ height: 280, overflow: 'hidden' }}>
      <Button onPress={() => drawer.current?.open()}>Open the drawer</Button>
      <BottomDrawer
        bottomDrawerRef={drawer}
        mainContent={
          <Button type="secondary" onPress={() => drawer.current?.close()}>
            Close the drawer
          </Button>
        }
        additionalContent={<Typography style={{ marginTop: 40 }}>More comes into sight after a swipe.</Typography>}
      />
    </View>
  );
};

export const BottomDrawerPage: DocPageRecord = {
  title: 'BottomDrawer',
  blocks: [
    { text: 'An expandable layout component with imperative control.' },

    { heading: 'Working example' },
    { text: 'The location drawer of the charging map is a complete use of it.' },
    { showcase: Example },

    { heading: 'Dependencies' },
    {
      text: 'The drawer relies on an animation runtime, react-native-reanimated, and a gesture library, react-native-gesture-handler. Both are peer requirements of the design system.',
    },

    { heading: 'Layout Requirements' },
    {
      text: "The app's content must be wrapped in the gesture library's root view. The drawer is best placed at the lowest position of the screen.",
    },

    { heading: 'Content' },
    {
      text: 'The drawer holds two sections: the main content, always visible while the drawer is open, and the additional content, which becomes visible after a swipe.',
    },
    {
      snippet: `
import { BottomDrawer } from '@/design_system/components/bottom_drawer/BottomDrawer';
import { AdditionalContent } from './AdditionalContent';
import { MainContent } from './MainContent';

<BottomDrawer mainContent={<MainContent />} additionalContent={<AdditionalContent />} />`,
    },

    { heading: 'Imperative control' },
    { text: 'Methods control the drawer from outside: its first opening, its full expansion and its closing.' },
    {
      snippet: `
import { BottomDrawer } from '@/design_system/components/bottom_drawer/BottomDrawer';

const drawer = useRef<BottomDrawerHandle>(null);

<BottomDrawer
  bottomDrawerRef={drawer}
  mainContent={<MainContent />}
  additionalContent={<AdditionalContent />}
/>

// drawer.current?.open();
// drawer.current?.expand();
// drawer.current?.close();`,
    },

    { heading: 'API' },
    {
      api: [
        {
          name: 'mainContent',
          options: 'ReactElement',
          description: 'The elements that are visible at first inside the drawer.',
        },
        {
          name: 'additionalContent',
          options: 'ReactElement',
          description: 'The elements that become visible below the main content after scrolling.',
        },
      ],
    },
  ],
};
