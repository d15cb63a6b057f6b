/*
 * Sizes a side from the theme, whether it is filled or empty, and centres what it holds.
 */
import { Box, type Sx } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useHeaderTitleTheme } from './useHeaderTitleTheme.ts';

type HeaderTitleContentAreaProps = { grow?: boolean; onPress?: () => void; sx?: Sx; testID?: string; children?: ReactNode };

/** Holds the content of a side. An empty one keeps the title in the middle. */
export const HeaderTitleContentArea = ({ grow = false, onPress, sx, testID, children }: HeaderTitleContentAreaProps) => {
  const { size } = useHeaderTitleTheme();
  // With grow the area starts from a basis of 0 and takes free space; without it, it keeps its own
  // size. The button role is set along with onPress, so a plain area isn't announced as a button.
  return (
    <Box
      styles={{
        ...size.content,
        flexGrow: grow ? 1 : 0,
        flexBasis: grow ? 0 : 'auto',
        alignItems: 'center',
        justifyContent: 'center',
      }}
      sx={sx}
      onPress={onPress}
      accessibility={onPress && { accessibilityRole: 'button' }}
      testID={testID}
    >
      {children}
    </Box>
  );
};
