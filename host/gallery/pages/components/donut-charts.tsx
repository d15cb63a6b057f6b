/*
 * Shows a donut chart whose arcs can be pressed to select a share, beside two fixed charts: one
 * whose data add up to half its total, and one without data.
 */
import { Box } from '@component-factory/base';
import { DonutChart, Typography } from '@component-factory/components';
import { useState } from 'react';

const SHARES = [50, 30, 20, 12, 8];

export const Page = () => {
  // Holds an index, with undefined for no selection; index 0 is valid, so a truthiness test
  // wouldn't do. Index 2 shows "20 EUR", and pressing that arc again clears it.
  const [selected, setSelected] = useState<number>();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', gap: 32, width: '100%' }}>
      <DonutChart
        data={SHARES}
        size={200}
        selectedSegment={selected}
        onSegment={(index) => ({ svgAttributes: { onPress: () => setSelected(index === selected ? undefined : index) } })}
      />
      <Typography>{selected === undefined ? 'Press an arc' : `${SHARES[selected]} EUR`}</Typography>
      <Box styles={{ gap: 24 }}>
        <DonutChart data={[50, 30, 20]} total={200} size={120} hoveredSegment={1} />
        <DonutChart data={[]} total={10} size={120} />
      </Box>
    </Box>
  );
};
