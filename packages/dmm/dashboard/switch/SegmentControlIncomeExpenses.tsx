/*
 * Draws a switch between the categories of income and those of expenses and, in one of its two
 * looks, a round button beside it that opens the list of categories. It holds no state of its own:
 * the selected tab comes in as a prop, a press goes out through a callback, and the parent has to
 * pass the new tab back for the switch to move. The look is spread after the props, so it settles
 * the size and whether the button may appear. The button also looks at the number of categories
 * itself and may still draw nothing.
 */
import { Box, type SegmentedControlSize } from '@component-factory/base';
import { ComposedElement, SegmentedControl } from '@component-factory/components';
import { List } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { GraphTabEnum } from '#enums/GraphTabEnum.ts';
import { useCategoriesWithExpenses } from '#widgets/spending-top/useCategoriesWithExpenses.ts';
import { useCategoriesWithIncome } from '../categories/useCategoriesWithIncome.ts';

interface SegmentControlIncomeExpensesProps {
  /**
   * Goes to the switch as the position of the active segment, so the enum's numbers must follow
   * the order of the items, with income first.
   */
  selectedGraphTabIndex: GraphTabEnum;
  /** Told every press, also on the selected segment. */
  onPressSegmentedControl: (index: GraphTabEnum) => void;
  onPressCategoriesLinkList: () => void;
}

type CoreProps = SegmentControlIncomeExpensesProps & { segmentedControlSize: SegmentedControlSize; hideDrawerCategoriesLink?: boolean };

/** Opens the list of categories; offered when there is more than one. */
const DrawerCategoryLink = ({ tab, onPress }: { tab: GraphTabEnum; onPress: () => void }) => {
  const { t } = useTranslation();
  const { categoriesWithIncome } = useCategoriesWithIncome();
  const { categoriesWithExpenses } = useCategoriesWithExpenses();
  // Both hooks run whatever the tab is, since hooks can't be called conditionally; the tab only
  // picks between their results.
  const categories = tab === GraphTabEnum.Income ? categoriesWithIncome : categoriesWithExpenses;
  // This return has to stay below the hooks, or their number would change between renders once a
  // second category arrives.
  if (categories.length <= 1) return null;
  // Positioned absolutely, so the button takes no room in the row and the switch stays centred.
  return (
    <Box styles={{ position: 'absolute', right: 20, width: 50, height: 50, alignItems: 'center', justifyContent: 'center' }}>
      <ComposedElement
        size="small"
        icon={{ source: List.Outline }}
        fill="color_01.500"
        sx={{ w: 40, h: 40, br: 28, bg: 'color_01.80' }}
        accessibility={{ accessibilityLabel: t('DMM.dashboard.showInList') }}
        onPress={onPress}
      />
    </Box>
  );
};

const SegmentControlIncomeExpensesCore = ({
  selectedGraphTabIndex,
  onPressSegmentedControl,
  onPressCategoriesLinkList,
  segmentedControlSize,
  hideDrawerCategoriesLink = false,
}: CoreProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ justifyContent: 'center', alignItems: 'center' }} sx={{ mb: 's4', mh: hideDrawerCategoriesLink ? 's6' : 's0' }}>
      <SegmentedControl
        variant="light"
        size={segmentedControlSize}
        itemActiveIndex={selectedGraphTabIndex}
        items={[
          { text: t('DMM.dashboard.topIncome'), onPress: () => onPressSegmentedControl(GraphTabEnum.Income) },
          { text: t('DMM.dashboard.topExpenses'), onPress: () => onPressSegmentedControl(GraphTabEnum.Expenses) },
        ]}
      />
      {!hideDrawerCategoriesLink && <DrawerCategoryLink tab={selectedGraphTabIndex} onPress={onPressCategoriesLinkList} />}
    </Box>
  );
};

/**
 * The first look leaves the flag out, so the default of false applies: the button may show and the
 * side margin is s0. The second one hides the button and gets s6.
 */
const useLook = createLook({
  tvq: { segmentedControlSize: 'medium' },
  qx: { segmentedControlSize: 'small', hideDrawerCategoriesLink: true },
} as const);

/** Chooses whether the dashboard shows the categories of income or of expenses. */
export const SegmentControlIncomeExpenses = (props: SegmentControlIncomeExpensesProps) => (
  <SegmentControlIncomeExpensesCore {...props} {...useLook()} />
);
