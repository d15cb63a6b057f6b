import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { formatAccountNumber } from '@vantor/core/utilities';
import type { ReactNode } from 'react';

interface AccountTitleProps {
  name?: string;
  accountNumber?: string;
  children?: ReactNode;
}

export const AccountTitle = ({ name, accountNumber, children }: AccountTitleProps) => (
  <Box styles={{ flexDirection: 'column', flexGrow: 1, flexShrink: 1 }}>
    <Typography appearance="body-100-03" colorsLevel="primary" numberOfLines={1} ellipsisType="tail">
      {name}
    </Typography>
    <Typography appearance="microcopy-100-02" sx={{ color: 'color_09.300' }}>
      {formatAccountNumber(accountNumber)}
    </Typography>
    {children}
  </Box>
);
