import { readAgain, type Tag } from '@/app/cache/readAgain';
import { useAppDispatch } from '@/app/state/hooks';

import { useFocusCallbacks } from './useFocusCallbacks';

/** Reads these answers again each time that the page opens, as the operator or another device may have changed them. */
export const useReadAgain = (...tags: Tag[]): void => {
  const dispatch = useAppDispatch();
  useFocusCallbacks({ onFocus: () => void dispatch(readAgain(...tags)) });
};
