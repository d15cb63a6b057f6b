import { useMemo, useState } from 'react';
import { layOutRow, type Row } from './row.ts';
import type { RowOptions } from './types.ts';

/** Lays out the row as soon as it knows its measures. */
export const useRow = (count: number, { centered, infinite, itemWidth, fullWidthItem, containerWidth }: RowOptions) => {
  const [roomWidth, setRoomWidth] = useState(0);
  const [ownWidths, setOwnWidths] = useState<readonly (number | undefined)[]>([]);
  const room = containerWidth ?? roomWidth;
  const slideWidth = fullWidthItem ? room : itemWidth;

  const row = useMemo<Row>(() => {
    const widths = Array.from({ length: count }, (_, index) => slideWidth ?? ownWidths[index] ?? 0);
    return layOutRow({ widths, containerWidth: room, centered, infinite: infinite && slideWidth !== undefined });
  }, [count, slideWidth, ownWidths, room, centered, infinite]);

  const isEachKnown = slideWidth !== undefined || row.ranges.every((_, index) => ownWidths[index] !== undefined);
  return {
    row,
    slideWidth,
    isMeasured: room > 0 && count > 0 && isEachKnown,
    measureRoom: setRoomWidth,
    measureSlide: (index: number, width: number) =>
      setOwnWidths((widths) => (widths[index] === width ? widths : Object.assign([...widths], { [index]: width }))),
  };
};
