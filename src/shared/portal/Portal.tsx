import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, use, useId, useLayoutEffect } from 'react';

import { PortalContext } from './PortalContext';

/** Draws its children above every screen while the screen around it is in view. */
export const Portal = ({ children }: { children: ReactNode }) => {
  const show = use(PortalContext);
  const key = useId();
  const isInView = useIsFocused();
  useLayoutEffect(() => show(key, isInView && children), [show, key, isInView, children]);
  useLayoutEffect(() => () => show(key), [show, key]);
  return null;
};
