import { Box, type SxColor, useThemeComponents } from '@component-factory/base';
import { DividerLine } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { MultipleSelectionCalloutItem } from './MultipleSelectionCalloutItem.tsx';
import type { MultipleSelectionCalloutOption } from './MultipleSelectionCalloutOption.ts';

interface MultipleSelectionCalloutContainerProps {
  items: readonly MultipleSelectionCalloutOption[];
}

interface Look {
  /** With one line of actions, and with two; in points. */
  heights: readonly [resumed: number, expanded: number];
  backgroundColor: SxColor;
}

const IN_LINE = 4;

const useLook = createLook<Look>({
  tvq: {
    heights: [112, 218],
    backgroundColor: (withAlpha) => withAlpha('color_01.400', 0.9),
  },
  qx: {
    heights: [128, 243],
    backgroundColor: 'color_01.400',
  },
});

/** A dark panel with actions: up to four in a line, and the others under the first of them. */
export const MultipleSelectionCalloutContainer = ({ items }: MultipleSelectionCalloutContainerProps) => {
  const { heights, backgroundColor } = useLook();
  const { callout } = useThemeComponents();
  const others = items.slice(IN_LINE);
  return (
    <Box
      sx={{ bg: backgroundColor }}
      styles={{
        ...callout?.size.contentArea,
        flexDirection: 'column',
        justifyContent: 'space-evenly',
        overflow: 'hidden',
        paddingHorizontal: 8,
        minHeight: heights[others.length > 0 ? 1 : 0],
      }}
    >
      <Box styles={{ alignItems: 'flex-start' }}>
        {items.slice(0, IN_LINE).map((option) => (
          <MultipleSelectionCalloutItem key={option.title} option={option} />
        ))}
      </Box>
      {others.length > 0 && (
        <>
          <DividerLine backgroundColor="color_01.300" />
          <Box styles={{ alignItems: 'flex-start' }}>
            {others.map((option) => (
              <Box key={option.title} styles={{ width: '25%' }}>
                <MultipleSelectionCalloutItem option={option} />
              </Box>
            ))}
          </Box>
        </>
      )}
    </Box>
  );
};
