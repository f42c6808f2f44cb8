import { type GenericAppState, selectCurrentAppState, selectIsAppStateBackToForeground } from './genericAppState';
import { useAppSelector } from './hooks';

export const useCurrentAppState = (): Pick<GenericAppState, 'currentAppState' | 'isAppStateBackToForeground'> => ({
  currentAppState: useAppSelector(selectCurrentAppState),
  isAppStateBackToForeground: useAppSelector(selectIsAppStateBackToForeground),
});
