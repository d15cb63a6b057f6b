/** Where a stroke stands, as shares of the mark's width; both are turned about the end at which they meet. */
export const PROPORTIONAL_SHORT_LINE = { top: 0.68, left: 0.02, height: 0.12, width: 0.42 };
export const PROPORTIONAL_LONG_LINE = {
  top: { checked: 0.68, partiallyChecked: 0.44 },
  left: { checked: 0.36, partiallyChecked: 0.2 },
  height: 0.12,
  width: { checked: 0.69, partiallyChecked: 0.6 },
};
export const SHORT_LINE_ROTATE = '45deg';
export const LONG_LINE_CHECKED_ROTATE = '-45deg';
export const LONG_LINE_PARTIALLY_CHECKED_ROTATE = '0deg';
/** Rounds the ends of the strokes. */
export const LINE_STROKE_WIDTH = 8;

type Place = Record<'top' | 'left' | 'height' | 'width', number>;

export const getShortLineStyles = (markWidth: number): Place => ({
  top: markWidth * PROPORTIONAL_SHORT_LINE.top,
  left: markWidth * PROPORTIONAL_SHORT_LINE.left,
  height: markWidth * PROPORTIONAL_SHORT_LINE.height,
  width: markWidth * PROPORTIONAL_SHORT_LINE.width,
});

export const getLongLineStyles = (markWidth: number, partially: boolean): Place => {
  const form = partially ? 'partiallyChecked' : 'checked';
  const { top, left, height, width } = PROPORTIONAL_LONG_LINE;
  return {
    top: markWidth * top[form],
    left: Math.round(markWidth * left[form]),
    height: markWidth * height,
    width: markWidth * width[form],
  };
};

export const getLongLineRotate = (isFullyChecked: boolean): string =>
  isFullyChecked ? LONG_LINE_CHECKED_ROTATE : LONG_LINE_PARTIALLY_CHECKED_ROTATE;
