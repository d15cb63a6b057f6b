import { Box } from '@component-factory/base';
import { Breadcrumb, Pagination, Typography } from '@component-factory/components';
import { useState } from 'react';

const TRAIL = ['Finances', 'Transactions', 'October', 'Groceries and household', 'Market in the town hall'];

export const Page = () => {
  const [depth, setDepth] = useState(TRAIL.length);
  const [page, setPage] = useState(4);
  return (
    <Box styles={{ flexDirection: 'column', gap: 32, width: '100%' }}>
      <Breadcrumb breadcrumbs={TRAIL.slice(0, depth).map((text, index) => ({ text, onPress: () => setDepth(index + 1) }))} />
      <Breadcrumb breadcrumbs={[{ text: 'A single place' }]} />
      <Typography>{`Page ${page}`}</Typography>
      <Pagination itemsTotal={100} itemsPerPage={10} currentPage={page} onChange={setPage} />
      <Pagination itemsTotal={25} itemsPerPage={10} />
      <Pagination itemsTotal={0} itemsPerPage={10} />
    </Box>
  );
};
