/*
 * Lays nodes over the corners of some children. The area around the children is the reference for
 * the absolute positions of the nodes, which come after the children and so lie on top. A single
 * node and a list are both flattened to a list first.
 */
import { Box, type StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';

/** The corner in which a node stands. */
export type AnchorOrigin = { vertical: 'top' | 'bottom'; horizontal: 'left' | 'right' };
export type FloatingContent = { element: ReactNode; anchorOrigin: AnchorOrigin };

type ContentAreaProps = { styles?: StyleRecord; children?: ReactNode };
type ContentElementProps = { anchorOrigin: AnchorOrigin; children?: ReactNode };
type FloatingPositionerProps = { floatingContent: FloatingContent | readonly FloatingContent[]; children?: ReactNode };

/**
 * The fixed styles come last, so a caller can't undo them. Centring itself keeps the area from
 * stretching, which would move the corners away from the children.
 */
export const ContentArea = ({ styles, children }: ContentAreaProps) => (
  <Box styles={{ ...styles, alignSelf: 'center', position: 'relative' }}>{children}</Box>
);

/**
 * The anchor's words serve as style keys: top and right give top: 0 and right: 0.
 */
export const ContentElement = ({ anchorOrigin: { vertical, horizontal }, children }: ContentElementProps) => (
  <Box styles={{ position: 'absolute', [vertical]: 0, [horizontal]: 0 }}>{children}</Box>
);

/** Pins nodes, a badge for instance, to the corners of its children. */
export const FloatingPositioner = ({ floatingContent, children }: FloatingPositionerProps) => (
  <ContentArea>
    {children}
    {[floatingContent].flat().map(({ element, anchorOrigin }, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- a corner may hold several
      <ContentElement key={index} anchorOrigin={anchorOrigin}>
        {element}
      </ContentElement>
    ))}
  </ContentArea>
);
