import { lazy, Suspense } from 'react';

import { SecondPressGuard } from '@/platform/second_press/SecondPressGuard';

import { isQAEnvironment } from '../backend/isQAEnvironment';
import { App } from './App';

const PlayGroundEntry = lazy(async () => {
  const playground = await import('@/design_system/docs/PlayGroundEntry');
  return { default: playground.PlayGroundEntry };
});

/** Phones have no address. */
const isPlayGroundAsked = isQAEnvironment && globalThis.location?.pathname === '/playground';

/** The app, or at an address of its own the design system's playground. */
export const Root = () => (
  <SecondPressGuard>
    {isPlayGroundAsked ? (
      <Suspense>
        <PlayGroundEntry />
      </Suspense>
    ) : (
      <App />
    )}
  </SecondPressGuard>
);
