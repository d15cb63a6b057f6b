/** A motion that draws back a little before it starts and swings past its end. */
export const overshoot = { easingType: 'bezier' as const, value: { x1: 0.68, y1: -0.6, x2: 0.32, y2: 1.6 } };
