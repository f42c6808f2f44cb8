import { useState } from 'react';

import type { Position } from '@/platform/geolocation/types';

import { NavigationPopup } from './NavigationPopup';

/** Shows the way to a position in a maps app. The caller has to render `popup`. */
export const useNavigationPopup = (position: Position | undefined) => {
  const [navigationVisible, setNavigationVisible] = useState(false);
  const closeNavigation = () => setNavigationVisible(false);
  return {
    popup: navigationVisible && position && <NavigationPopup position={position} onClose={closeNavigation} />,
    openNavigation: () => setNavigationVisible(true),
  };
};
