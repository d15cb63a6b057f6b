import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { BudgetGraph } from '@vantor/dmm/budgets';
import { useState } from 'react';

const BUDGETS = {
  'Half spent': { spent: 50, totalAmount: 100, upcomingAmount: 0 },
  'With payments to come': { spent: 50, totalAmount: 100, upcomingAmount: -20 },
  'Near the limit': { spent: 95, totalAmount: 100, upcomingAmount: 0 },
  'Nothing left': { spent: 90, totalAmount: 100, upcomingAmount: 20 },
  Exceeded: { spent: 120, totalAmount: 100, upcomingAmount: 30 },
  'Nothing spent': { spent: 0, totalAmount: 1250.5, upcomingAmount: 0 },
  'No budget': { spent: 0, totalAmount: 0, upcomingAmount: 0 },
} as const;

type Name = keyof typeof BUDGETS;
const names = Object.keys(BUDGETS) as Name[];

export const Page = () => {
  const [name, choose] = useState<Name>('Half spent');
  const [isLoading, setLoading] = useState(false);
  return (
    <Box styles={{ flexDirection: 'column', gap: 16 }}>
      <BudgetGraph
        {...BUDGETS[name]}
        size={260}
        gap={4}
        stroke={16}
        showLegend
        isCurrentCycle
        isLoading={isLoading}
        onEditPress={() => choose('Nothing spent')}
      />
      <Button size="small" onPress={() => setLoading(!isLoading)}>
        Loading
      </Button>
      {names.map((budget) => (
        <Box key={budget} styles={{ alignItems: 'center', gap: 16 }} onPress={() => choose(budget)}>
          <BudgetGraph {...BUDGETS[budget]} size={70} gap={4} stroke={8} />
          <BudgetGraph {...BUDGETS[budget]} size={40} gap={1} stroke={4} isUpcoming />
          <Typography appearance="body-100-02">{budget}</Typography>
        </Box>
      ))}
    </Box>
  );
};
