import { Box } from '@component-factory/base';
import { Skeleton } from '@component-factory/components';
import { useState } from 'react';
import { BarAreaChartConstants } from '../bars/BarAreaChartConstants.ts';

const { BAR_WIDTH_LOADING, GRAPH_HEIGHT } = BarAreaChartConstants;
const BARS = 9;

/** Covers the chart's place until there are bars. */
export const GraphLoadingSkeleton = () => {
  const [heights] = useState(() => Array.from({ length: BARS }, () => Math.floor(Math.random() * GRAPH_HEIGHT)));
  return (
    <Box
      styles={{
        position: 'absolute',
        top: -20,
        width: '100%',
        height: '120%',
        paddingBottom: 20,
        justifyContent: 'center',
        alignItems: 'flex-end',
      }}
      sx={{ bg: 'color_01.50' }}
    >
      {heights.map((height, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a bar is its place
        <Box key={index} sx={{ mh: 's4' }}>
          <Skeleton width={BAR_WIDTH_LOADING} height={height} borderRadius={6} />
        </Box>
      ))}
    </Box>
  );
};
