import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { DocPage } from './DocPage';
import { type DesignSystemPageName, docPages } from './docPages';
import { MainPage } from './MainPage';

const Stack = createNativeStackNavigator<{ Main: undefined; Page: { name: DesignSystemPageName } }>();

/** A catalogue of the design system: every component live, with its source and its props. */
export const DesignSystemNavigationComponent = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Main">
      {({ navigation }) => <MainPage onOpen={(name) => navigation.navigate('Page', { name })} />}
    </Stack.Screen>
    <Stack.Screen name="Page">
      {({ navigation, route }) => <DocPage page={docPages[route.params.name]} onBack={() => navigation.goBack()} />}
    </Stack.Screen>
  </Stack.Navigator>
);
