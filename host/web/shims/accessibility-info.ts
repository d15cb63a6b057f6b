import { AccessibilityInfo as WebAccessibilityInfo } from 'react-native-web';

export const AccessibilityInfo = {
  ...WebAccessibilityInfo,
  /** A browser doesn't tell whether a screen reader runs: `screenReader=on` in the page's address says so. */
  isScreenReaderEnabled: async () => new URLSearchParams(location.search).get('screenReader') === 'on',
  /** As on a phone, what takes the focus stays where it has been scrolled to. */
  sendAccessibilityEvent: (element: unknown, event: string) => {
    if (event === 'focus' && element instanceof HTMLElement) element.focus({ preventScroll: true });
  },
};
