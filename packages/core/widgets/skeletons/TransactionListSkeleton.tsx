import { Box } from '@component-factory/base';
import { range } from 'es-toolkit';
import { memo } from 'react';
import { SkeletonLight } from './SkeletonLight.tsx';

const Row = () => (
  <Box sx={{ width: '100%', mt: 's6', mb: 's8', ph: 's7' }}>
    <SkeletonLight width={48} height={48} borderRadius={30} />
    <Box sx={{ flexDirection: 'column', ml: 's7' }}>
      <SkeletonLight width={84} height={16} borderRadius={8} marginBottom={8} />
      <SkeletonLight width={112} height={16} borderRadius={8} />
    </Box>
    <Box sx={{ ml: 'auto' }}>
      <SkeletonLight width={72} height={40} borderRadius={10} />
    </Box>
  </Box>
);

/** Stands in place of a list of transactions. */
export const TransactionListSkeleton = memo(({ rows }: { rows: number }) => range(rows).map((row) => <Row key={row} />));
