import { Box, type StyleRecord, useBoxMeasurements } from '@component-factory/base';
import type { ReactNode } from 'react';

export type StickerProps = Omit<StyleRecord, 'position' | 'content'> & {
  content?: ReactNode;
  /** The edge that the content straddles. */
  position?: 'top' | 'bottom';
  /** Styles of the content's holder; other properties style the outer box. */
  styles?: StyleRecord;
  children?: ReactNode;
};

/** Pins a node across an edge of its children, half outside and half inside. */
export const Sticker = ({ children, content, position = 'bottom', styles, ...outerStyles }: StickerProps) => {
  const { ref, dimensions } = useBoxMeasurements();
  // Until its height is known the content would show at a wrong place.
  const place: StyleRecord = dimensions ? { [position]: -dimensions.height / 2 } : { opacity: 0 };
  return (
    <Box styles={{ position: 'relative', ...outerStyles }}>
      {children}
      <Box styles={{ position: 'absolute', left: 0, right: 0, justifyContent: 'center', margin: 'auto', ...styles, ...place }}>
        <Box ref={ref}>{content}</Box>
      </Box>
    </Box>
  );
};
