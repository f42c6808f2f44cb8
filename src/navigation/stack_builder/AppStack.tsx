import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ScreenName } from '@/app/routes/ScreenName';
import { isIOS } from '@/platform/device/operatingSystem';
import { Sheet } from '@/shared/keyboard_avoiding/Sheet';

import { AppScreen } from './AppScreen';
import { lookOf } from './lookOf';
import type { StackHeaderProps, StackRoute, StackRoutes } from './StackRoutes';
import { titleOf } from './titleOf';

const Stack = createNativeStackNavigator<ParamListBase>();

interface Props {
  routes: StackRoutes;
  header: ComponentType<StackHeaderProps>;
  /** The first of `routes` when missing. A later change of it doesn't move the user. */
  initialRoute?: ScreenName;
}

/** Builds a stack of screens from its rows. */
export const AppStack = ({ routes, header: StackHeader, initialRoute }: Props) => {
  const { t } = useTranslation();
  const rows = Object.entries(routes) as [ScreenName, StackRoute][];

  return (
    <Stack.Navigator
      initialRouteName={initialRoute}
      screenLayout={({ options, children }) => (
        <Sheet isSheet={isIOS && options.presentation === 'modal'}>{children}</Sheet>
      )}
    >
      {rows.map(([name, { navigator, title, header: Header = StackHeader, gestureEnabled, ...row }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={navigator ?? AppScreen}
          options={({ route: { params } }) => {
            const { presentation, closes } = lookOf(row, params);
            return {
              title: titleOf(name, t, title),
              presentation,
              gestureEnabled,
              headerShown: Header !== false,
              header: Header ? (header) => <Header {...header} closes={closes} /> : undefined,
            };
          }}
        />
      ))}
    </Stack.Navigator>
  );
};
