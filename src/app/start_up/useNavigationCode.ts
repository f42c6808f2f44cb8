import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';

import { showStoredTexts } from '@/app/localisation/texts';
import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { loadLater } from '@/platform/later_code/loadLater';

/** Loads the tree of screens, which the start doesn't need, during the loading screen. In a browser that may fail. */
export const useNavigationCode = () => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const [navigation, setNavigation] = useState<ComponentType>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = useEffectEvent(async () => {
    const { prepareNavigation } = await import('@/navigation/prepareNavigation');
    // A network that held up this code has held up the texts too.
    await showStoredTexts();
    return prepareNavigation(isSignedIn);
  });
  useEffect(() => {
    if (hasFailed) return;
    loadLater(load).then(
      (tree) => setNavigation(() => tree),
      () => setHasFailed(true),
    );
  }, [hasFailed]);

  return { navigation, hasFailed, loadAgain: () => setHasFailed(false) };
};
