/** Both brands move their tiles alike. */
export const draggableGridTheme = {
  container: { margin: 8, numColumns: 2, scrollEventThrottle: 16 },
  item: {
    animation: {
      fade: { from: 0.5, to: 1 },
      translate: { duration: 350 },
      scale: { from: 1, to: 1.1 },
      shaking: { input: [0, 0.3, 0.7, 1], output: [0, -3, 3, 0] },
    },
    offset: { top: 8, left: 8 },
    longPress: { duration: 500 },
  },
  loadingAnimation: { skeleton: { height: 229, borderRadius: 16, margin: 16 } },
};

/**
 * Numbers widen and the shaking lists become number[], so the compiler does not check that input
 * and output keep equal lengths, though their values pair up by position.
 */
export type DraggableGridRecord = typeof draggableGridTheme;
