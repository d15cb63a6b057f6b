import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Platform } from './Platform.ts';

/** Has a text read aloud after what is being read, such as where the focus has just gone: that would otherwise cut it off. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Has a text read aloud when it appears on the page in front, where the platform doesn't watch live regions. */
export const useAnnouncement = (text: string | undefined): void => {
  const navigation = use(NavigationContext);
  const appear = useEffectEvent(() => {
    if (text && Platform.is('ios') && navigation?.isFocused() !== false) announce(text);
  });
  useEffect(() => appear(), [text]);
};
