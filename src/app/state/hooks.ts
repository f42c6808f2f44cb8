import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Store, UnknownAction } from '@reduxjs/toolkit';

import type { AppDispatch } from './AppDispatch';
import type { RootState } from './RootState';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<Store<RootState, UnknownAction> & { dispatch: AppDispatch }>();
