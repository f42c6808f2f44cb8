/*
 * Builds the documentation record for MainNav, the styled tab bar made of a container and its
 * links. The page explains the parts in texts and shows their use as source only, with no live
 * sample. The property table at the end covers the link, reusing drawingRows for the custom SVG
 * props that Icon and PinMarker share.
 */
import { TextLink } from '../blocks/TextLink';
import type { DocPageRecord } from '../DocPageRecord';
import { drawingRows, styleRow } from './propRows';

/**
 * The fragment at the end leads straight to the section on the tabBar option, which is the one the
 * snippet fills in.
 */
const TAB_BAR_OPTION = 'https://reactnavigation.org/docs/bottom-tab-navigator/#tabbar';

/**
 * In the snippet the navigator calls tabBar with its own props, and the callback adds theme and
 * showLabels before TabBar turns each entry of state.routes into one MainNavLink. SafeAreaProvider
 * stands outermost so that the insets are there for the bar below it, and the edges list omits the
 * top, since the bar sits at the bottom of the screen. The ellipses are placeholders inside a
 * string and are never compiled.
 */
export const MainNavPage: DocPageRecord = {
  title: 'MainNav',
  blocks: [
    {
      text: "MainNav is a structure of components over the bottom-tab navigator of the navigation library. It gives the navigator's bar its styles and keeps the navigator's own interface. It consists of MainNavContainer and MainNavLink.",
      gap: 's',
    },
    {
      text: 'To look right, MainNav also needs the insets of the safe area. The example below shows how to use them.',
    },

    { heading: 'MainNavContainer' },
    { text: 'The container wraps the content of the tab bar and is the layout block of MainNav.' },

    { heading: 'MainNavLink' },
    { text: 'Every link inside the container is a MainNavLink. Its label, glyph and custom SVG can be set.' },

    { heading: 'Usage' },
    { text: "The app's own tab bar is a working example of MainNav." },
    {
      text: (
        <>
          The parent component controls the behaviour and some styles of the structure. This parent is what the tab
          navigator is given as its tab bar, as in the example below. More about setting up the navigation can be found{' '}
          <TextLink url={TAB_BAR_OPTION}>here</TextLink>.
        </>
      ),
      gap: 's',
    },
    {
      snippet: `
const TabBar = ({ theme, state, descriptors, navigation, showLabels }) => (
  // Keeps a notch at the bottom of the screen from breaking the layout.
  <SafeAreaView edges={['bottom', 'left', 'right']} style={{ backgroundColor: theme.color1 }}>
    <MainNavContainer>
      {state.routes.map((route) => (
        <MainNavLink key={…} label={…} icon={…} onPress={…} />
      ))}
    </MainNavContainer>
  </SafeAreaView>
);

const Tab = createBottomTabNavigator();

const App = () => {
  const { theme } = useTheme();
  return (
    <SafeAreaProvider>
      <NavigationContainer>
        <Tab.Navigator
          screenOptions={{ headerShown: false }}
          tabBar={(props) => <TabBar {...props} theme={theme} showLabels />}
        >
          …
        </Tab.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  );
};`,
    },

    { heading: 'MainNavLink API' },
    {
      api: [
        { name: 'icon', options: 'Phosphor 2 icon', description: 'Sets a glyph of the Phosphor 2 set.' },
        ...drawingRows,
        {
          name: 'label',
          options: 'string',
          description:
            'Sets the label text below the icon. With a label the icon is of size "M", without one of size "L".',
        },
        styleRow('Applies custom styles to the link.'),
        {
          name: 'all Pressable props',
          description: 'Every prop of Pressable can be used, except "style", which has its own type here.',
        },
      ],
    },
  ],
};
