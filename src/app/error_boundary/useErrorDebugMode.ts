/*
 * Holds the debug mode in the component's state and mirrors changes to the storage.
 */
import { useState } from 'react';

import { isDevOrQaEnvironment } from '../backend/isQAEnvironment';
import { ErrorDebugStorage } from './ErrorDebugStorage';

/** Testers switch on buttons that make parts of the app fail. */
export const useErrorDebugMode = () => {
  // Read once, at mounting: a toggle in one component doesn't reach others already drawn.
  const [isErrorDebugModeEnabled, setIsEnabled] = useState(
    () => isDevOrQaEnvironment && ErrorDebugStorage.getErrorDebugMode(),
  );

  const toggleErrorDebugMode = () => {
    // Outside developer and QA builds neither the state nor the storage changes.
    if (!isDevOrQaEnvironment) return;
    setIsEnabled(!isErrorDebugModeEnabled);
    ErrorDebugStorage.setErrorDebugMode(!isErrorDebugModeEnabled);
  };

  return {
    isErrorDebugModeEnabled,
    toggleErrorDebugMode,
    shouldShowErrorDebugUI: isDevOrQaEnvironment && isErrorDebugModeEnabled,
    isAvailable: isDevOrQaEnvironment,
  };
};
