import { Platform } from '@component-factory/base';
import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has a text read aloud when it appears, where the platform doesn't watch live regions. */
export const useAnnouncement = (text: string | undefined) => {
  useEffect(() => {
    if (text && Platform.is('ios')) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
};
