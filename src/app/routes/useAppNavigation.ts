import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { AppRoutes } from './RouteParameters';

/**
 * Moves within the stack that the screen stands in, and to what its parents hold. `navigate` opens a screen anew even
 * where it lies below already; `popTo` goes back to it. `navigateTo` opens a screen of another part of the app.
 */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<AppRoutes>>();

/**
 * The same for the sign-in screens.
 * @alias
 */
export const useAuthNavigation = useAppNavigation;
