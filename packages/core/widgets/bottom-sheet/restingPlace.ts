/** Where a released sheet goes: away, to its open height, or to the most that it can be pulled up. It counts upwards. */
export const restingPlace = (pulled: number, height: number, most: number): number => {
  'worklet';
  if (pulled <= height) return pulled < height / 2 ? 0 : height;
  return pulled < (height + most) / 2 ? height : most;
};
