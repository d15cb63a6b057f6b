/** Called at the end of a gesture, so that the touch presses nothing. A phone sees to that by itself. */
export const takeTouch = (): void => {
  'worklet';
};
