/*
 * Sets a figure behind an optional icon and, if a stroke is given, draws that across the two.
 */
import { Box, type ElementSizeKey, type ImageSource, type SxColor, type SxRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import { ComposedElement } from '#composed-element/index.ts';
import { StrikeThrough, type StrikeThroughProps } from './StrikeThrough.tsx';

type FigureRowProps = {
  icon?: ImageSource;
  iconSize: ElementSizeKey;
  color: SxColor;
  /** The stroke across it, if any. */
  stroke?: StrikeThroughProps | false;
  sx?: SxRecord;
  children?: ReactNode;
};

/** A figure behind its icon. */
export const FigureRow = ({ icon, iconSize, color, stroke, sx, children }: FigureRowProps) => {
  const row = (
    <Box styles={{ alignItems: 'center' }} sx={sx}>
      {icon && <ComposedElement size={iconSize} fill={color} icon={{ source: icon }} container={{ styles: { marginRight: 4 } }} />}
      {children}
    </Box>
  );
  // Turning the stroke on or off changes the component at the root, so React mounts the row anew
  // and any state inside its children starts over.
  return stroke ? <StrikeThrough {...stroke}>{row}</StrikeThrough> : row;
};
