import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Platform } from './Platform.ts';

/** Has a text read aloud after what is being read, such as where the focus has just gone: that would otherwise cut it off. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Has a text read aloud when it appears, where the platform doesn't watch live regions. */
export const useAnnouncement = (text: string | undefined): void => {
  useEffect(() => {
    if (text && Platform.is('ios')) announce(text);
  }, [text]);
};
