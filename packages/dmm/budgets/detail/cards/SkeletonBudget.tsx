import { Box } from '@component-factory/base';
import { DividerLine } from '@component-factory/components';
import { SkeletonLight } from '@vantor/core/widgets';
import { BudgetGraphSkeleton } from '../../graph/BudgetGraphSkeleton.tsx';
import { BudgetOverviewCard } from './BudgetOverviewCard.tsx';

const OverviewCardSkeleton = ({ haveEndContent }: { haveEndContent: boolean }) => (
  <Box styles={{ alignItems: 'center' }} sx={{ gap: 's5' }}>
    <SkeletonLight width={32} height={32} borderRadius={16} />
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's2' }}>
      <SkeletonLight width={67} height={24} borderRadius={12} />
      <SkeletonLight width={haveEndContent ? 172 : 118} height={16} borderRadius={8} />
    </Box>
  </Box>
);

const InvitationSkeleton = () => (
  <Box styles={{ alignItems: 'center' }} sx={{ gap: 's5' }}>
    <SkeletonLight width={40} height={40} borderRadius={20} />
    <Box styles={{ flexDirection: 'column', flex: 1 }} sx={{ gap: 's2' }}>
      <SkeletonLight width="100%" height={16} borderRadius={8} />
      <SkeletonLight width="100%" height={16} borderRadius={8} />
    </Box>
  </Box>
);

/** Stands in place of a budget that isn't known yet. */
export const SkeletonBudget = () => (
  <>
    <BudgetGraphSkeleton />
    <BudgetOverviewCard>
      <OverviewCardSkeleton haveEndContent={false} />
    </BudgetOverviewCard>
    <BudgetOverviewCard>
      <OverviewCardSkeleton haveEndContent />
      <Box styles={{ justifyContent: 'center' }} sx={{ mv: 's6' }}>
        <DividerLine size="80%" backgroundColor="color_01.80" />
      </Box>
      <OverviewCardSkeleton haveEndContent />
    </BudgetOverviewCard>
    <BudgetOverviewCard>
      <InvitationSkeleton />
    </BudgetOverviewCard>
  </>
);
