import { StyleSheet } from 'react-native';

/** What the buttons below the stories take. */
const FOOTER = 88;

/** Where the pictures stand under the titles. */
export const storyStyles = StyleSheet.create({
  tilted: { flex: 1, marginBottom: FOOTER, transform: [{ rotate: '-4deg' }] },
  straight: { height: '60%', marginTop: -10 },
  lowerHalf: { position: 'absolute', right: 0, bottom: 0, left: 0, height: '50%', pointerEvents: 'none' },
});
