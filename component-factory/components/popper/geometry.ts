import type { LayoutRecord } from '@component-factory/base';
import { clamp } from 'es-toolkit';

export type Side = 'top' | 'bottom' | 'left' | 'right';
/** The side of its anchor on which a popup lies; "Start" and "End" line it up with that edge of the anchor. */
export type Placement = `${Side}${'' | 'Start' | 'End'}`;
/** The edge or corner of the screen next to which an anchor lacks room. */
export type Location = Side | 'topLeft' | 'topRight' | 'bottomLeft' | 'bottomRight';

export type Size = { width: number; height: number };
export type Offset = { top: number; left: number };
/** The screen, and how much of its top and bottom belongs to the phone. */
export type Client = Size & { insets?: { top: number; bottom: number } };
export type PopperMeasurements = Record<'anchor' | 'popper' | 'arrow', LayoutRecord>;
/** `gap`: between anchor and popup. `overflowGap`: how far a popup sticks out beyond the edge that it is lined up with. */
export type Gaps = { gap: number; overflowGap: number };

const NO_INSETS = { top: 0, bottom: 0 };

export const remapToBaseBoundaries = (placement: Placement): Side => placement.replace(/Start|End/, '') as Side;

type Alignment = { placement: Placement; anchor: number; popup: number; overflowGap: number };
const align = ({ placement, anchor, popup, overflowGap }: Alignment): number => {
  if (placement.endsWith('Start')) return -overflowGap;
  return placement.endsWith('End') ? anchor - popup + overflowGap : (anchor - popup) / 2;
};

/** Where a popup lies, from its anchor's top left corner. */
export const offsetFromAnchor = (placement: Placement, anchor: Size, popup: Size, { gap, overflowGap }: Gaps): Offset => {
  const top = align({ placement, anchor: anchor.height, popup: popup.height, overflowGap });
  const left = align({ placement, anchor: anchor.width, popup: popup.width, overflowGap });
  const offsets: Record<Side, Offset> = {
    top: { top: -popup.height - gap, left },
    bottom: { top: anchor.height + gap, left },
    left: { top, left: -popup.width - gap },
    right: { top, left: anchor.width + gap },
  };
  return offsets[remapToBaseBoundaries(placement)];
};

type Bounds = { popper: Offset & Size; client: Client; boundaryGap: number };

/** Keeps a popup on the screen, and says by how much it had to be moved. What is too large begins at the top left. */
export const boundCoordinates = ({ popper, client, boundaryGap }: Bounds) => {
  const { top, bottom } = client.insets ?? NO_INSETS;
  const within = (position: number, start: number, end: number) => clamp(position, start, Math.max(start, end));
  const boundedCoords: Offset = {
    top: within(popper.top, top, client.height - bottom - popper.height),
    left: within(popper.left, boundaryGap, client.width - boundaryGap - popper.width),
  };
  return {
    boundedCoords,
    indicatorAdjustments: { top: popper.top - boundedCoords.top, left: popper.left - boundedCoords.left },
  };
};

type Positioning = Gaps & {
  measurements: PopperMeasurements;
  client: Client;
  boundaryGap: number;
  /** "relative": the popup is laid out beside its anchor, not over the screen. */
  positionStrategy?: 'portal' | 'relative';
};

/** Where the popup goes for a placement. */
export const popperPositions =
  ({ measurements: { anchor, popper }, client, boundaryGap, positionStrategy, ...gaps }: Positioning) =>
  (placement: Placement): { indicatorAdjustments: Offset; styles: Offset } => {
    const offset = offsetFromAnchor(placement, anchor, popper, gaps);
    if (positionStrategy === 'relative') return { indicatorAdjustments: { top: 0, left: 0 }, styles: offset };
    const { width, height } = popper;
    const place = { top: anchor.y + offset.top, left: anchor.x + offset.left, width, height };
    const { boundedCoords, indicatorAdjustments } = boundCoordinates({ popper: place, client, boundaryGap });
    return { indicatorAdjustments, styles: boundedCoords };
  };

/** The first of some placements at which a popup is on the screen without being moved. */
export const fittingPlacement = (
  placements: readonly Placement[],
  positionsAt: (placement: Placement) => { indicatorAdjustments: Offset },
): Placement | undefined =>
  placements.find((placement) => {
    const { top, left } = positionsAt(placement).indicatorAdjustments;
    return top === 0 && left === 0;
  });

export type ArrowPosition = Offset & { transform?: `rotate(${number}deg)` };

type Arrow = { measurements: PopperMeasurements; overflowGap: number; adjustments?: Offset };

/** Where an arrow that is drawn pointing up goes in the popup, and how it is turned to its anchor. It stays on the popup's edge. */
export const arrowPositions =
  ({ measurements: { anchor, popper, arrow }, overflowGap, adjustments = { top: 0, left: 0 } }: Arrow) =>
  (placement: Placement): ArrowPosition => {
    const along = (length: 'width' | 'height', adjustment: number) => {
      const start = -align({ placement, anchor: anchor[length], popup: popper[length], overflowGap });
      const position = start + (anchor[length] - arrow[length]) / 2 + adjustment;
      return clamp(position, 0, Math.max(0, popper[length] - arrow[length]));
    };
    const top = along('height', adjustments.top);
    const left = along('width', adjustments.left);
    const positions: Record<Side, ArrowPosition> = {
      top: { top: popper.height - arrow.height / 2, left, transform: 'rotate(180deg)' },
      bottom: { top: -arrow.height / 2, left },
      left: { top, left: popper.width - arrow.width / 2, transform: 'rotate(90deg)' },
      right: { top, left: -arrow.height / 2, transform: 'rotate(-90deg)' },
    };
    return positions[remapToBaseBoundaries(placement)];
  };

/** Each location with the placement that opens away from it. */
const AWAY: readonly (readonly [Location, Placement])[] = [
  ['top', 'bottom'],
  ['topRight', 'bottomEnd'],
  ['right', 'left'],
  ['bottomRight', 'topEnd'],
  ['bottom', 'top'],
  ['bottomLeft', 'topStart'],
  ['left', 'right'],
  ['topLeft', 'bottomStart'],
];

type Locating = { anchor: LayoutRecord; popper: Size; client: Client; room: number };

/** Next to which edge or corner an anchor lacks room; nothing with room everywhere, or where no side is better than its opposite. */
export const locateAnchor = ({ anchor, popper, client, room }: Locating): Location | undefined => {
  const { top, bottom } = client.insets ?? NO_INSETS;
  const across = popper.width + room;
  const along = popper.height + room;
  const isTop = anchor.y - top <= along;
  const isBottom = client.height - bottom - anchor.bottom <= along;
  const isLeft = anchor.x <= across;
  const isRight = client.width - anchor.right <= across;
  // Opposite sides that both lack room say nothing.
  const vertical = isTop === isBottom ? '' : (isTop && 'top') || 'bottom';
  const horizontal = isLeft === isRight ? '' : (isLeft && 'left') || 'right';
  if (vertical && horizontal) return `${vertical}${horizontal === 'left' ? 'Left' : 'Right'}`;
  return vertical || horizontal || undefined;
};

export const autoPlacement = (location?: Location): Placement | undefined => AWAY.find(([known]) => known === location)?.[1];

const overlap = (one: string, other: string) => {
  const [first, second] = [one.toLowerCase(), other.toLowerCase()];
  return first.includes(second) || second.includes(first);
};

/** The placements that open towards a location. */
const towards = (location: Location): Placement[] => {
  const away = autoPlacement(location) ?? '';
  return AWAY.filter(([known]) => overlap(known, away)).map(([, placement]) => placement);
};

export type PlacementWishes = {
  defaultPlacement: Placement;
  /** Always the default. */
  overrideAutoPlacement?: boolean;
  allowedPlacements?: readonly Placement[];
  ignoredPlacements?: readonly Placement[];
  /** A part of a placement's name, in small letters, that replaces an ignored one: "start", "end", "top"... */
  autoPlacementBias?: string;
};

const insteadOfIgnored = (location: Location, ignored: readonly string[], bias = ''): Placement | undefined =>
  AWAY.find(
    ([known, placement]) =>
      !ignored.includes(known) && !ignored.includes(placement) && placement.toLowerCase().includes(bias) && overlap(known, location),
  )?.[1];

/** On which side of its anchor a popup opens. */
export const nextPlacement = ({
  location,
  defaultPlacement,
  overrideAutoPlacement = false,
  allowedPlacements = [],
  ignoredPlacements = [],
  autoPlacementBias,
}: PlacementWishes & { location?: Location }): Placement => {
  const wanted = autoPlacement(location);
  if (overrideAutoPlacement || !location || !wanted) return defaultPlacement;
  if (allowedPlacements.length > 0) {
    const wrong = towards(location);
    return (
      allowedPlacements.find((placement) => placement === wanted) ??
      allowedPlacements.find((placement) => placement.includes(wanted)) ??
      allowedPlacements.find((placement) => !wrong.includes(placement)) ??
      allowedPlacements[0] ??
      defaultPlacement
    );
  }
  if (!ignoredPlacements.includes(wanted)) return wanted;
  return insteadOfIgnored(location, ignoredPlacements, autoPlacementBias) ?? defaultPlacement;
};
