import { type ReactNode, use, useId, useLayoutEffect } from 'react';

import { PortalContext } from './PortalContext';

/** Draws its children above every screen. */
export const Portal = ({ children }: { children: ReactNode }) => {
  const show = use(PortalContext);
  const key = useId();
  useLayoutEffect(() => show(key, children), [show, key, children]);
  useLayoutEffect(() => () => show(key), [show, key]);
  return null;
};
