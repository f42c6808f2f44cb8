import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';

import { showStoredTexts } from '@/app/localisation/texts';
import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { loadLater } from '@/platform/later_code/loadLater';

/** The tree of screens, read while the loading screen shows: the start has no need of it. A browser may fail to get it. */
export const useNavigationCode = () => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const [navigation, setNavigation] = useState<ComponentType>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = useEffectEvent(async () => {
    const { prepareNavigation } = await import('@/navigation/prepareNavigation');
    // What kept the code from coming kept the texts too.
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
