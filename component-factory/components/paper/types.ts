import type { BoxProps, ColorValue, ElementSizeKey, PaperBorder, StyleRecord, SxRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { LinearGradientProps } from '#linear-gradient/index.ts';

type Surface = {
  /** The corners' size. */
  radius?: ElementSizeKey;
  borderStyle?: PaperBorder;
  borderColor?: ColorValue;
  backgroundColor?: ColorValue;
  /** Fills the paper in place of the background colour. */
  gradient?: Omit<LinearGradientProps, 'children'>;
  /** The content's inner spacing. */
  spacing?: SxRecord;
  layout?: StyleRecord;
  children?: ReactNode;
};

export type PaperContentProps = Surface & Omit<StyleRecord, keyof Surface>;

export type PaperProps = PaperContentProps &
  Pick<BoxProps, 'ref'> & {
    /** The shadow's number; 0 is none. */
    elevation?: number;
    margin?: StyleRecord['margin'];
    /** The colour of a strip along the left edge. */
    colorTag?: ColorValue;
    /** The strip's width. */
    tagSize?: number;
    /** For web pages only. */
    scale?: number;
  };
