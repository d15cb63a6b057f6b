import { boundCoordinates, type Client, fittingPlacement, offsetFromAnchor, type Placement } from '#popper/geometry.ts';

type Balloon = { anchor: { y: number; height: number }; height: number; client: Client; gap: number };

/** Where a balloon as wide as the screen begins: below its anchor, or above it where there is no room below. */
export const balloonTop = ({ anchor, height, client, gap }: Balloon): number => {
  const { width } = client;
  const positionsAt = (placement: Placement) => {
    const { top } = offsetFromAnchor(placement, { width, height: anchor.height }, { width, height }, { gap, overflowGap: 0 });
    return boundCoordinates({ popper: { top: anchor.y + top, left: 0, width, height }, client, boundaryGap: 0 });
  };
  return positionsAt(fittingPlacement(['bottom', 'top'], positionsAt) ?? 'top').boundedCoords.top;
};
