/*
 * Builds the documentation record for the theme, made of explanatory text and snippets with no
 * live sample. The listing of theme properties is partly generated from the real theme objects:
 * types keeps the entries with a given prefix and prints each name with the typeof of its value,
 * one per line. A colorDanger token holding a string would thus become 'colorDanger: string;',
 * indented by two spaces. Arrays and nested objects would print merely as 'object', which is why
 * the gradient, fonts and shadows are spelled out by hand.
 */
import { THEME_LIGHT } from '../../theme/colorThemes';
import { THEME_CORE } from '../../theme/coreTheme';
import type { DocPageRecord } from '../DocPageRecord';

/** The tokens whose names begin so, with their types. */
const types = (tokens: object, start = '') =>
  Object.entries(tokens)
    .filter(([name]) => name.startsWith(start))
    .map(([name, value]) => `  ${name}: ${typeof value};`)
    .join('\n');

/**
 * Text for the listing, inserted once for shadowPrimary and once for shadowSecondary, so both
 * always show the same shape. The opening brace continues the line of the property name, while the
 * inner lines have six spaces and the closing brace four, to fit below that name.
 */
const SHADOW = `{
      shadowColor: string;
      shadowOffset: { width: number; height: number };
      shadowOpacity: number;
      shadowRadius: number;
      elevation: number;
    }`;

/**
 * The property listing is filled in at module load. THEME_LIGHT is limited to names starting with
 * 'color', whereas THEME_CORE goes in whole under the constants. A new colour or core token
 * therefore appears by itself, but a new font or shadow has to be typed into the template. In the
 * provider snippet, switchTheme compares object identity: THEME_LIGHT leads to THEME_DARK, and
 * whatever else is in state leads back to THEME_LIGHT. That toggles correctly because the state
 * starts with the exported object itself rather than a copy.
 */
export const ThemePage: DocPageRecord = {
  title: 'Theme',
  blocks: [
    {
      text: 'The design system supports light and dark themes by default, together with broad options for customisation. The number of themes is not limited: standalone sets of styles can be created and are easily integrated.',
    },

    { heading: 'Theme Properties' },
    {
      text: 'The properties of a theme can be split into constants and variables. The constants include sizing and spacing values, which are not customizable and the Design System will always use the predefined values, because a change there could potentially break the components from the library. On the other hand, the variables are related to colors and fonts.',
      gap: 's',
    },
    {
      text: 'Notice also, that there is a set of fonts, that need to point to a font, which is already loaded in the app. All font weights are used across the Design System, therefore the app font should have all the required weights.',
      gap: 's',
    },
    {
      snippet: `
{
  // Can be modified to overwrite the defaults
  gradientPrimary: string[];
${types(THEME_LIGHT, 'color')}
  fonts: {
    fontFamilyRegular: string;
    fontFamilyMedium: string;
    fontFamilySemiBold: string;
    fontFamilyBold: string;
    fontFamilyExtraBold: string;
  };
  shadows: {
    shadowPrimary: ${SHADOW};
    shadowSecondary: ${SHADOW};
  };

  // Constants
${types(THEME_CORE)}
}`,
    },

    { heading: 'Font Scale Restrictions' },
    {
      text: 'In order to protect the styles of layout and components as much as possible, the Design System restricts font scaling to 1.35, as everything above this value is potentially breaking the UI consistency.',
    },

    { heading: 'Defaults' },
    { text: 'The default light and dark themes are are loaded from the Design System library:', gap: 's' },
    { snippet: `import { THEME_DARK, THEME_LIGHT } from '@/design_system';` },

    { heading: 'Gradients' },
    {
      text: 'Some components draw gradients, so the app must provide a gradient component from an outside library. The "gradientPrimary" value of the variables gives it its colours. Both "expo-linear-gradient" and "react-native-linear-gradient" are supported; the following section shows the configuration.',
    },

    { heading: 'Providing the Theme' },
    {
      text: 'There is a context provider component, exported by the library: "DesignSystemProvider". All Design System components have to be placed as children of the provider, so that they receive the theme.',
      gap: 's',
    },
    {
      snippet: `
import { LinearGradient } from 'expo-linear-gradient';
import { DesignSystemProvider, THEME_DARK, THEME_LIGHT } from '@/design_system';

const App = () => {
  const [theme, setTheme] = useState(THEME_LIGHT);
  const switchTheme = () => setTheme(theme === THEME_LIGHT ? THEME_DARK : THEME_LIGHT);

  return (
    <DesignSystemProvider theme={theme} GradientComponent={LinearGradient}>
      <Screens onSwitchTheme={switchTheme} />
    </DesignSystemProvider>
  );
};`,
    },

    { heading: 'Using the theme in other components' },
    {
      text: '"DesignSystemProvider" sets the theme of all components of the design system, and it makes the same theme object available to every other component under it. An accessor of the app\'s own is the best way to take the theme from the context.',
      gap: 's',
    },
    {
      snippet: `
const useAppTheme = () => {
  const { theme, GradientComponent } = useContext(DesignSystemContext);
  return { theme, GradientComponent };
};

const Box = ({ children }) => {
  const { theme } = useAppTheme();
  return <View style={{ marginBottom: theme.spacingM }}>{children}</View>;
};

const ColoredBox = ({ children }) => {
  const { theme, GradientComponent } = useAppTheme();
  return <GradientComponent {...getGradientProps(theme)}>{children}</GradientComponent>;
};`,
    },
  ],
};
