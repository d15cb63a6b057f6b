type Stroke = { strokeWidth?: number; strikeThroughWidth: number; containerWidth?: number };

/** The stroke in units of its drawing, so that it is `strokeWidth` pixels thick once the drawing is as wide as the container. */
export const calcStrokeWidth = ({ strokeWidth = 1, strikeThroughWidth, containerWidth }: Stroke): number =>
  containerWidth ? (strokeWidth * strikeThroughWidth) / containerWidth : 0;
