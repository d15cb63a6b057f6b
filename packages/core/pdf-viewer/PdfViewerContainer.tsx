import { Box, useScreenDimensions } from '@component-factory/base';
import { Drawer } from '@component-factory/components';
import type { ReactNode } from 'react';

export type PdfViewerContainerProps = {
  /** Any other text lays it out in the room that its parent has. */
  mode?: 'full' | 'drawer' | (string & {});
  visible?: boolean;
  zIndex?: number;
  children?: ReactNode;
};

const FULL = { width: '100%', height: '100%' } as const;
/** What a drawer leaves free of the screen. */
const FREE_HEIGHT = 24 + 88;

export const PdfViewerContainer = ({ mode, visible, zIndex, children }: PdfViewerContainerProps) => {
  const { height } = useScreenDimensions();
  if (mode !== 'drawer') {
    // Its header and footer throw their shadows on the document alone, and not on the phone's edges.
    return <Box styles={{ flexDirection: 'column', overflow: 'hidden', ...(mode === 'full' ? { flex: 1 } : FULL) }}>{children}</Box>;
  }
  return (
    <Drawer visible={visible} baseline={0} zIndex={zIndex}>
      <Box styles={{ flexDirection: 'column', height: height - FREE_HEIGHT || height || '100%' }}>{children}</Box>
    </Drawer>
  );
};
