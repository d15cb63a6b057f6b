import { Box } from '@component-factory/base';
import { ComposedElement, DividerLine, Link, type LinkProps, Typography, useActionLabels } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import type { ReactNode } from 'react';
import { BalanceAmount } from './BalanceAmount.tsx';

export interface BalanceRow {
  title: ReactNode;
  balance?: number;
  /** Explains the balance. */
  onInfoPress?: () => void;
}

interface BalanceRowsProps {
  items: readonly BalanceRow[];
  link?: LinkProps;
  currency?: string;
}

/** The balances of an account, and a link below them. */
export const BalanceRows = ({ items, link, currency }: BalanceRowsProps) => {
  const { info } = useActionLabels();
  return (
    <>
      {items.map(({ title, balance, onInfoPress }, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a row has no other name
        <Box key={index} styles={{ flexDirection: 'column' }}>
          <Box sx={{ pt: index > 0 ? 's5' : 0, pb: 's5' }} styles={{ alignItems: 'center' }}>
            {typeof title === 'string' ? (
              <Typography appearance="microcopy-100-02" colorsLevel="primary">
                {title}
              </Typography>
            ) : (
              title
            )}
            {onInfoPress && (
              <ComposedElement
                size="xxSmall"
                fill="color_01.50"
                icon={{ source: AurelleIconSet.Question.Fill }}
                sx={{ bg: 'color_01.90', ml: 's4' }}
                onPress={onInfoPress}
                accessibility={{ accessibilityLabel: info }}
              />
            )}
            {balance !== undefined && (
              <Box styles={{ flex: 1, justifyContent: 'flex-end' }}>
                <BalanceAmount amount={balance} currency={currency} />
              </Box>
            )}
          </Box>
          <DividerLine />
        </Box>
      ))}
      {link && (
        <Box sx={{ pt: 's4', pb: 's6', mt: 's1', mb: 's1' }} styles={{ justifyContent: 'center' }}>
          <Link {...link} />
        </Box>
      )}
    </>
  );
};
