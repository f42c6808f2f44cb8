import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what has just come up elsewhere on the screen; browsers do so by themselves. */
export const useAnnouncement = (text: string | null | undefined): void => {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
};
