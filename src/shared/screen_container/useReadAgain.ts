import { readAgain, type Tag } from '@/app/cache/readAgain';
import { useAppDispatch } from '@/app/state/hooks';

import { useFocusCallbacks } from './useFocusCallbacks';

/** For what the operator or another device may change while the app is open: it is read each time that the page opens. */
export const useReadAgain = (...tags: Tag[]): void => {
  const dispatch = useAppDispatch();
  useFocusCallbacks({ onFocus: () => void dispatch(readAgain(...tags)) });
};
