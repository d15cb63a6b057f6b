import { Box } from '@component-factory/base';
import { DividerLine } from '@component-factory/components';
import { Children, Fragment, isValidElement, type ReactNode } from 'react';

/** The frame of a group of figures. */
export const BudgetOverviewCard = ({ children }: { children: ReactNode }) => (
  <Box
    styles={{ flexDirection: 'column', width: '100%', minHeight: 102, justifyContent: 'center' }}
    sx={{ p: 's6', br: 'micro', border: '1px solid', borderColor: 'color_01.80' }}
  >
    {children}
  </Box>
);

/** A frame around rows, with lines between them; nothing without rows. */
export const BudgetCardList = ({ children }: { children: ReactNode }) => {
  const rows = Children.toArray(children).filter(isValidElement);
  if (rows.length === 0) return null;
  return (
    <BudgetOverviewCard>
      {rows.map((row, index) => (
        <Fragment key={row.key}>
          {index > 0 && (
            <Box styles={{ justifyContent: 'center' }} sx={{ mv: 's6' }}>
              <DividerLine size="90%" backgroundColor="color_01.80" />
            </Box>
          )}
          {row}
        </Fragment>
      ))}
    </BudgetOverviewCard>
  );
};
