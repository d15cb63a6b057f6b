import { AccessibilityInfo as WebAccessibilityInfo } from 'react-native-web';

/** A browser doesn't tell whether a screen reader runs: `screenReader=on` in the page's address says so. */
export const AccessibilityInfo = {
  ...WebAccessibilityInfo,
  isScreenReaderEnabled: async () => new URLSearchParams(location.search).get('screenReader') === 'on',
};
