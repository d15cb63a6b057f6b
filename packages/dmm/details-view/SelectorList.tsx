/*
 * Switches the details list between categories and transactions; the parent holds the choice. The
 * component is memoized, and its parent passes a plain number and a state setter, which keeps its
 * identity, so new figures in the lists don't render the switch again.
 */
import { Box, type SegmentedControlSize } from '@component-factory/base';
import { SegmentedControl } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';

/** What the details list; also the position in its switch. */
export const VisualizationListMode = { CATEGORIES: 0, TRANSACTIONS: 1 } as const;
/**
 * Shares its name with the object and comes to 0 | 1, so a new entry there widens the type by
 * itself. The numbers must keep following the order of the items below.
 */
export type VisualizationListMode = (typeof VisualizationListMode)[keyof typeof VisualizationListMode];

interface SelectorListProps {
  mode: VisualizationListMode;
  onPress: (mode: VisualizationListMode) => void;
}

const useSize = createLook<SegmentedControlSize>({ tvq: 'large', qx: 'medium' });

/** Chooses between categories and transactions. */
export const SelectorList = memo(({ mode, onPress }: SelectorListProps) => {
  const { t } = useTranslation();
  const texts = 'DMM.detailsViewPage.selectorList';
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ mh: 's6' }}>
      <SegmentedControl
        variant="light"
        size={useSize()}
        itemActiveIndex={mode}
        items={[
          { text: t(`${texts}.categories`), onPress: () => onPress(VisualizationListMode.CATEGORIES) },
          { text: t(`${texts}.transactions`), onPress: () => onPress(VisualizationListMode.TRANSACTIONS) },
        ]}
      />
    </Box>
  );
});
