import { absoluteFillStyle, Box } from '@component-factory/base';
import { CircleGraph } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { BudgetGraphSkeleton } from './BudgetGraphSkeleton.tsx';
import { ChartDescription } from './ChartDescription.tsx';
import { GraphLegend } from './GraphLegend.tsx';
import { type BudgetColor, type BudgetFigures, hasExceededBudget, isNearBudgetLimit, toBudgetSegments } from './toBudgetSegments.ts';

export type BudgetGraphProps = BudgetFigures & {
  /** The ring's diameter. */
  size: number;
  /** Between the ring's parts. */
  gap: number;
  /** The ring's thickness. */
  stroke: number;
  /** Writes what is left inside the ring, and what its colours mean below it. */
  showLegend?: boolean;
  isCurrentCycle?: boolean;
  /** Singles out the upcoming payments. */
  isUpcoming?: boolean;
  onEditPress?: () => void;
  /** Stands in the middle of the ring. */
  description?: ReactNode;
  isLoading?: boolean;
};

const CENTERED = { ...absoluteFillStyle, alignItems: 'center', justifyContent: 'center' } as const;

const useColors = createLook({
  tvq: {
    exceeded: 'color_03.100',
    nearLimit: 'color_04.100',
    available: 'color_06.300',
    spent: 'color_01.90',
    upcoming: 'color_01.400',
  },
  qx: {
    exceeded: 'color_04.100',
    nearLimit: 'color_05.100',
    available: 'color_07.200',
    spent: 'color_01.80',
    upcoming: 'color_01.200',
  },
} as const);

/** A budget as a ring of what was spent, what is still to be paid and what is left. */
export const BudgetGraph = ({ size, gap, stroke, showLegend = false, isCurrentCycle, isUpcoming, ...props }: BudgetGraphProps) => {
  const colors = useColors();
  const { spent, totalAmount, upcomingAmount, onEditPress, description } = props;
  if (props.isLoading) return <BudgetGraphSkeleton />;

  const segments = toBudgetSegments(props);
  const colorOf = (color: BudgetColor = 'spent') => colors[isUpcoming && color !== 'upcoming' ? 'spent' : color];
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }}>
      <Box styles={{ width: size, height: size }}>
        <CircleGraph
          data={segments.map(({ weight }) => weight)}
          size={size}
          strokeWidth={stroke}
          segmentGap={segments.length > 1 ? gap : -stroke}
          onSegment={(index) => ({ color: colorOf(segments[index]?.color) })}
        />
        {description && <Box styles={CENTERED}>{description}</Box>}
        {showLegend && (
          <Box styles={CENTERED}>
            <ChartDescription
              hasExceeded={hasExceededBudget(props)}
              isNearLimit={isNearBudgetLimit(props)}
              spent={spent}
              totalAmount={totalAmount}
              upcomingAmount={upcomingAmount}
              spentColor={colors.spent}
              isCurrentCycle={isCurrentCycle}
              onEditPress={onEditPress}
            />
          </Box>
        )}
      </Box>
      {showLegend && (
        <GraphLegend colors={colors} showSpent={totalAmount > 0} showUpcoming={Boolean(upcomingAmount)} isCurrentCycle={isCurrentCycle} />
      )}
    </Box>
  );
};
