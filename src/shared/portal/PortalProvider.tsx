import { Fragment, type ReactNode, useCallback, useState } from 'react';

import { PortalContext } from './PortalContext';

/** Draws the content of every `Portal` inside it above all its other children. */
export const PortalProvider = ({ children }: { children?: ReactNode }) => {
  const [layers, setLayers] = useState<ReadonlyMap<string, ReactNode>>(() => new Map());
  const show = useCallback(
    (key: string, content?: ReactNode) =>
      setLayers((shown) => {
        const next = new Map(shown);
        if (content) next.set(key, content);
        else next.delete(key);
        return next;
      }),
    [],
  );
  return (
    <PortalContext value={show}>
      {children}
      {[...layers].map(([key, content]) => (
        <Fragment key={key}>{content}</Fragment>
      ))}
    </PortalContext>
  );
};
