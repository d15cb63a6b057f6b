import { Box, type StyleRecord } from '@component-factory/base';
import { ListContent } from './ListContent.tsx';
import type { ListGap, ListMasonryProps } from './types.ts';

const pull = (gap: ListGap = 0, touchesEdge = true) => (touchesEdge ? 0 - Number.parseFloat(String(gap)) : 0);

/** A grid that breaks its cells into rows. */
export const ListMasonry = ({
  items,
  gapTop,
  gapRight,
  gapBottom,
  gapLeft,
  resetGapTop,
  resetGapRight,
  resetGapBottom,
  resetGapLeft,
  testID,
  className: _className,
  ...given
}: ListMasonryProps) => {
  const styles: StyleRecord = { flexWrap: 'wrap', ...given };
  const edges: StyleRecord = {
    marginTop: pull(gapTop, resetGapTop),
    marginRight: pull(gapRight, resetGapRight),
    marginBottom: pull(gapBottom, resetGapBottom),
    marginLeft: pull(gapLeft, resetGapLeft),
  };
  return (
    <Box testID={testID} styles={styles}>
      <Box styles={{ ...styles, flex: 1, ...edges }}>
        {items.map((item, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- a cell has no other name
          <ListContent key={index} marginTop={gapTop} marginRight={gapRight} marginBottom={gapBottom} marginLeft={gapLeft}>
            {item}
          </ListContent>
        ))}
      </Box>
    </Box>
  );
};
