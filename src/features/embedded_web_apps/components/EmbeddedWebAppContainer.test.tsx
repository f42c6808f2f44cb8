import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';

import { shownTree } from '@/app/routes/navigateTo';
import type { WebViewProps } from '@/platform/web_view/types';

import { renderInApp } from '../../../../test/renderInApp';
import { setEmbeddedApp } from '../data/embeddedWebAppSlice';
import { EmbeddedWebAppContainer } from './EmbeddedWebAppContainer';

const HOME = 'https://apps.charge.demo/sign-up';
const closeUrl = `${HOME}/done`;

const mockLogin = jest.fn(() => new Promise<boolean>(() => {}));
jest.mock('@/features/auth/data/login/useLogin', () => ({ useLogin: () => ({ login: mockLogin }) }));
let mockPage: WebViewProps;
jest.mock('@/platform/web_view/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));

test('a page that hands over a new account and says that it is done doesn’t end the sign-in', () => {
  const Stack = createNativeStackNavigator();
  const { store } = renderInApp(
    <NavigationContainer ref={shownTree}>
      <Stack.Navigator>
        <Stack.Screen name="Login">{() => null}</Stack.Screen>
        <Stack.Screen name="EmbeddedWebApp">{() => <EmbeddedWebAppContainer source={HOME} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => {
    store.dispatch(setEmbeddedApp({ id: 1, url: HOME, closeUrl, trigger: 'on_sign_up' }));
    shownTree.navigate('EmbeddedWebApp', { source: HOME });
  });
  act(() => {
    mockPage.onMessage?.({ text: '{"nonce":"n"}', url: HOME });
    mockPage.onNavigation?.({ url: closeUrl, isLoading: true });
  });
  expect(mockLogin).toHaveBeenCalledWith({ grantType: 'nonce', nonce: 'n' });
  expect(shownTree.getCurrentRoute()?.name).toBe('EmbeddedWebApp');
});
