/*
 * Measures the box around its children and lays an SVG stroke over it. Measuring comes first,
 * because the thickness depends on the width.
 */
import { Box, type CurrencyTextBlockRecord, useBoxMeasurements } from '@component-factory/base';
import type { ReactNode } from 'react';
import { Path, Svg } from 'react-native-svg';
import { calcStrokeWidth } from './calcStrokeWidth.ts';

export type StrikeThroughProps = {
  drawing: Pick<CurrencyTextBlockRecord['base'], 'strokePath' | 'strikeThroughWidth' | 'viewBox'>;
  color: string;
  /** Pixels. */
  strokeWidth?: number;
  children?: ReactNode;
};

/**
 * Covers the children without taking part in their layout; pointerEvents none below lets presses
 * through to them.
 */
const OVER_ALL = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', flexShrink: 0 } as const;

/** A hand-drawn stroke across its children. */
export const StrikeThrough = ({ drawing, color, strokeWidth, children }: StrikeThroughProps) => {
  const { ref, dimensions } = useBoxMeasurements();
  // Inside a viewBox a stroke width scales with the drawing, so the pixels given are converted by
  // the measured width. A result of 0 draws no stroke.
  const thickness = calcStrokeWidth({ ...drawing, strokeWidth, containerWidth: dimensions?.width });
  return (
    <Box>
      <Box ref={ref}>
        {children}
        {thickness > 0 && (
          <Box styles={OVER_ALL} native={{ pointerEvents: 'none' }}>
            <Svg width="100%" height="100%" viewBox={drawing.viewBox}>
              <Path
                d={drawing.strokePath}
                stroke={color}
                strokeWidth={thickness}
                strokeLinecap="round"
                strokeLinejoin="round"
                fill="none"
              />
            </Svg>
          </Box>
        )}
      </Box>
    </Box>
  );
};
