import type { NativeStyle } from '@component-factory/base';
import { camelCase, kebabCase, uniq } from 'es-toolkit';
import {
  arrowPositions,
  type Client,
  fittingPlacement,
  type Gaps,
  type Offset,
  type Placement,
  type PopperMeasurements,
  popperPositions,
  remapToBaseBoundaries,
  type Side,
} from '#popper/geometry.ts';

/** The side of its anchor on which a bubble lies, and the end of that side that it is lined up with. */
export type PopperPlacement = `${Side}${'' | '-start' | '-end'}`;

export type Distances = {
  /** Both lie between anchor and bubble. */
  gapContent: number;
  spaceFromAnchor: number;
  /** To the end that the bubble is lined up with; beside its anchor, to the anchor. */
  spaceHorizontal: number;
};
type Surroundings = Distances & { measurements: PopperMeasurements; client: Client };

/** What stays free beside a bubble that had to be moved. */
export const EDGE = 8;

const OPPOSITE: Record<Side, Side> = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' };

const toPlacement = (placement: PopperPlacement) => camelCase(placement) as Placement;
export const sideOf = (placement: PopperPlacement): Side => remapToBaseBoundaries(toPlacement(placement));

const gapsAt = (placement: Placement, { gapContent, spaceFromAnchor, spaceHorizontal }: Distances): Gaps => {
  const gap = gapContent + spaceFromAnchor;
  const isBeside = ['left', 'right'].includes(remapToBaseBoundaries(placement));
  return isBeside ? { gap: gap + spaceHorizontal, overflowGap: 0 } : { gap, overflowGap: -spaceHorizontal };
};

const positionsWithin =
  ({ measurements, client, ...distances }: Surroundings, boundaryGap: number) =>
  (placement: Placement) =>
    popperPositions({ measurements, client, boundaryGap, ...gapsAt(placement, distances) })(placement);

/** Where a bubble goes in the window. */
export const getPositions = (placement: PopperPlacement, surroundings: Surroundings): Offset =>
  positionsWithin(surroundings, EDGE)(toPlacement(placement)).styles;

/** The placement nearest to the preferred one at which the whole bubble fits on the screen. */
export const handleAutoPlacement = (preferred: PopperPlacement, surroundings: Surroundings): PopperPlacement => {
  const side = sideOf(preferred);
  const alignment = toPlacement(preferred).slice(side.length) as '' | 'Start' | 'End';
  const sides = uniq<Side>([side, OPPOSITE[side], 'bottom', 'top', 'right', 'left']);
  const alignments = uniq([alignment, '', 'Start', 'End'] as const);
  const placements = sides.flatMap((next) => alignments.map((end): Placement => `${next}${end}`));
  const fitting = fittingPlacement(placements, positionsWithin(surroundings, 0));
  return fitting ? (kebabCase(fitting) as PopperPlacement) : preferred;
};

/** Where the arrow goes in the bubble: its tip lies on the edge, over the middle of the anchor. */
export const getArrowStylesBox = (placement: PopperPlacement, surroundings: Surroundings): Offset => {
  const { popper, arrow } = surroundings.measurements;
  const at = toPlacement(placement);
  const { indicatorAdjustments: adjustments } = positionsWithin(surroundings, EDGE)(at);
  const { overflowGap } = gapsAt(at, surroundings);
  const { top, left } = arrowPositions({ measurements: surroundings.measurements, overflowGap, adjustments })(at);
  const turned = (arrow.height - arrow.width) / 2;
  const places: Record<Side, Offset> = {
    bottom: { top: 0, left },
    top: { top: popper.height - arrow.height, left },
    left: { top, left: popper.width - arrow.height + turned },
    right: { top, left: turned },
  };
  return places[sideOf(placement)];
};

/** Turns an arrow that is drawn pointing up to the anchor. */
export const getArrowStylesInnerBox = (placement: PopperPlacement): NativeStyle => {
  const turns: Record<Side, string> = { bottom: '0deg', top: '180deg', left: '90deg', right: '-90deg' };
  return { transform: [{ rotate: turns[sideOf(placement)] }] };
};
