import { createContext, type ReactNode } from 'react';

/** Puts content into the host's layer of this key. Without content the layer is removed. */
export const PortalContext = createContext<(key: string, content?: ReactNode) => void>(() => {
  throw new Error('There is no PortalProvider above this Portal');
});
