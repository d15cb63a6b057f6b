import { Box } from '@component-factory/base';
import { Dimensions } from 'react-native';
import { SkeletonLight } from './SkeletonLight.tsx';

const WINDOW_WIDTH = Dimensions.get('window').width;

/** A title and a paragraph; widths are shares of the window's. */
const BARS = [
  { width: 0.8, height: 30, marginBottom: 10 },
  { width: 0.8, height: 30, marginBottom: 10 },
  { width: 0.4, height: 30, marginBottom: 50 },
  { width: 0.8, height: 15, marginBottom: 15 },
  { width: 0.8, height: 15, marginBottom: 15 },
  { width: 0.8, height: 15, marginBottom: 15 },
  { width: 0.6, height: 15, marginBottom: 15 },
];

/** Stands in place of a document. */
export const PDFLoadingSkeleton = () => (
  <Box sx={{ width: '100%', flexDirection: 'column', pv: 50, ph: 35, bg: 'color_01.60' }}>
    {BARS.map(({ width, ...bar }, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- a bar has no other name
      <SkeletonLight key={index} {...bar} width={WINDOW_WIDTH * width} borderRadius={20} />
    ))}
  </Box>
);
