import 'react-native-gesture-handler';
import Bugsnag from '@bugsnag/js';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { createApi } from '@reduxjs/toolkit/query/react';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { createInstance } from 'i18next';
import Echo from 'laravel-echo';
import type { ComponentType } from 'react';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg from 'react-native-svg';
import { Provider } from 'react-redux';
import { io } from 'socket.io-client';

// The libraries that the whole app stands on: what the app is measured against.
const api = createApi({ baseQuery: () => ({ data: null }), endpoints: () => ({}) });
const store = configureStore({ reducer: { api: api.reducer } });
const texts = createInstance({ lng: 'en', resources: {} });
const Stack = createNativeStackNavigator();
Object.assign(globalThis, { used: [Bugsnag, axios, Echo, io, Animated, Svg, texts] });

export const showBarePage = (Page: ComponentType): void =>
  registerRootComponent(() => (
    <Provider store={store}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Empty" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>
  ));
