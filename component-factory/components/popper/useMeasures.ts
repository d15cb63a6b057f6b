import { Logger, ScreenHelper, toLayoutRecord, useHandler, useMeasurements, type ViewElement } from '@component-factory/base';
import { useRef } from 'react';
import type { PopperMeasurements } from './geometry.ts';
import type { AnchorCoordinates, AnchorRef, PopperEngine } from './types.ts';

type Measures = {
  refs: PopperEngine['refs'];
  measurements: PopperMeasurements;
  /** An anchor that can't be measured keeps its last place. */
  measureAnchor: () => Promise<void>;
};

const UNKNOWN = toLayoutRecord({ x: 0, y: 0, width: 0, height: 0 });

/** A popup whose anchor was never found opens in the middle. */
const middleOfScreen = () => {
  const { width, height } = ScreenHelper.getDimensions();
  return toLayoutRecord({ x: width / 2, y: height / 2, width: 0, height: 0 });
};

/** Measures the anchor when asked to, and follows the sizes of popup and arrow. */
export const useMeasures = ({
  anchorRef,
  anchorCoordinates: point,
}: {
  anchorRef?: AnchorRef;
  anchorCoordinates?: AnchorCoordinates;
}): Measures => {
  const ownAnchorRef = useRef<ViewElement>(null);
  const [, measured, control] = useMeasurements({ ref: anchorRef ?? ownAnchorRef, useOffsets: true, preserveState: true, bypass: true });
  // By their layouts, because a popup is scaled while it appears.
  const [popperRef, popper = UNKNOWN] = useMeasurements({ preserveState: true });
  const [arrowRef, arrow = UNKNOWN] = useMeasurements({ preserveState: true });

  const measureAnchor = useHandler(async () => {
    if (point) return;
    try {
      await control.measureInLayout();
    } catch (error) {
      Logger.log('The anchor of a popup could not be measured', error);
    }
  });
  const anchor = point && toLayoutRecord({ x: point.x, y: point.y, width: point.size ?? 0, height: point.size ?? 0 });
  return {
    refs: { anchorRef: ownAnchorRef, popperRef, arrowRef },
    measurements: { anchor: anchor ?? measured ?? middleOfScreen(), popper, arrow },
    measureAnchor,
  };
};
