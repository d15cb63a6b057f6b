import { getSvgPath } from 'figma-squircle';

const CORNERS = [
  'cornerRadius',
  'topLeftCornerRadius',
  'topRightCornerRadius',
  'bottomRightCornerRadius',
  'bottomLeftCornerRadius',
] as const;

export type SquircleParams = { [K in (typeof CORNERS)[number]]?: number } & {
  /** From 0, a plain round corner, to 1. */
  cornerSmoothing: number;
  borderWidth?: number;
  borderColor?: string;
};

/** Corners that flow into each other, without a straight line between them. */
export const createPerfectSquircle = (height: number): SquircleParams => ({ cornerRadius: height / 4, cornerSmoothing: 1 });

export const getInnerRadius = (radius: number | undefined, borderWidth: number): number | undefined =>
  radius === undefined ? undefined : Math.max(0, radius - borderWidth);

type Area = { width: number; height: number };

/** The path around the border, and the one around what lies within it. */
export const squircleOutlines = ({ width, height }: Area, { cornerSmoothing, ...params }: SquircleParams, borderWidth: number) => {
  const radii = (inset: number) => Object.fromEntries(CORNERS.map((corner) => [corner, getInnerRadius(params[corner], inset)]));
  const inner: Area = { width: Math.max(0, width - 2 * borderWidth), height: Math.max(0, height - 2 * borderWidth) };
  const isHollow = inner.width === 0 || inner.height === 0;
  return {
    inner,
    outerPath: getSvgPath({ width, height, cornerSmoothing, ...radii(0) }),
    innerPath: isHollow ? '' : getSvgPath({ ...inner, cornerSmoothing, preserveSmoothing: true, ...radii(borderWidth) }),
  };
};
