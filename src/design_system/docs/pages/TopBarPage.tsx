import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { ButtonIcon } from '../../components/button_icon/ButtonIcon';
import { Input } from '../../components/input/Input';
import { TopBar } from '../../components/top_bar/TopBar';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow } from './propRows';

const FILLED_BAR = `<TopBar
  filled
  leftElement={<ButtonIcon icon="list-bold" />}
  mainElement={<Input />}
  rightElement={<ButtonIcon icon="funnel-fill" />}
/>`;

export const TopBarPage: DocPageRecord = {
  title: 'TopBar',
  blocks: [
    {
      text: 'Layout component, which serves as a header with different variations for different types of screens.',
    },

    { heading: 'Variations with slots' },
    {
      text: 'The TopBar has three slots for external elements - left, main and right, where the main element is placed in the middle and is configured to grow in width as much as possible. It is advised to switch the "filled" option in scenarios where the main slot is utilized.',
      gap: 's',
    },
    {
      showcase: () => (
        <TopBar
          filled
          leftElement={<ButtonIcon icon="list-bold" accessibilityLabel="Menu" />}
          mainElement={<Input aria-label="Search" />}
          rightElement={<ButtonIcon icon="funnel-fill" accessibilityLabel="Filter" />}
        />
      ),
    },
    {
      snippet: `
${FILLED_BAR}`,
    },

    { heading: 'Variations with title' },
    {
      text: 'Alternative and simpler structure of the TopBar is achieved when a title is passed. If there is a title, it takes precedence over the "mainElement" slot. The "filled" styles are not accepted in such cases.',
      gap: 's',
    },
    {
      example: () => (
        <>
          <TopBar title="Title only" />
          <TopBar
            title="Title and icon"
            leftElement={
              <ButtonIcon icon={isRTLEnabled() ? 'arrow-right-light' : 'arrow-left-light'} accessibilityLabel="Back" />
            }
          />
        </>
      ),
      layout: 'dense stack',
    },

    { heading: 'SafeArea and Shadow' },
    {
      text: "The TopBar is meant to be the header of the pages that use it, and to carry a shadow. For the desired look, wrap it in the safe-area components of react-native-safe-area-context and give those the design system's shadow styles.",
      gap: 's',
    },
    {
      snippet: `
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

const Header = () => {
  const { theme } = useTheme();
  return (
    <SafeAreaProvider>
      <SafeAreaView
        edges={['top']}
        style={{ backgroundColor: theme.color1, ...theme.shadows.shadowSecondary }}
      >
        ${FILLED_BAR.replaceAll('\n', '\n        ')}
      </SafeAreaView>
    </SafeAreaProvider>
  );
};`,
    },

    { heading: 'API' },
    {
      api: [
        {
          name: 'leftElement',
          options: 'ReactElement',
          description: 'Slot for element on the left side of the title/mainElement.',
        },
        {
          name: 'mainElement',
          options: 'ReactElement',
          description: 'Slot for the large element in the middle of the container.',
        },
        {
          name: 'rightElement',
          options: 'ReactElement',
          description: 'Slot for element on the right side of the title/mainElement.',
        },
        {
          name: 'title',
          options: 'string',
          description: 'Renders the passed text with priority instead of the mainElement content.',
        },
        flagRow('filled', 'Switches to colored background only if a mainElement is provided.'),
      ],
    },
  ],
};
