import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Platform } from './Platform.ts';

/** Has a text read aloud when it appears, where the platform doesn't watch live regions. */
export const useAnnouncement = (text: string | undefined): void => {
  useEffect(() => {
    // What is being read, such as where the focus has just gone, would otherwise cut it off.
    if (text && Platform.is('ios')) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
};
