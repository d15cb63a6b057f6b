/*
 * Switches the details page between income and outcome by writing the side into the route's
 * parameters. Nothing is kept here: the new parameter renders the page again, and the active
 * segment follows from useDetailsSide. The number from that hook must match the order of the
 * items, income first.
 */
import { Box, type SegmentedControlSize } from '@component-factory/base';
import { SegmentedControl } from '@component-factory/components';
import { useNavigation } from '@react-navigation/native';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDetailsSide } from '#charts/useDetailsSide.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';

const useSize = createLook<SegmentedControlSize>({ tvq: 'large', qx: 'medium' });

/** Chooses between what came in and what went out. */
export const SelectorAmounts = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Makes a press handler for one side; setParams merges, so other parameters of the route stay.
  const show = (detailsViewMode: DetailsViewMode) => () => navigation.setParams({ detailsViewMode });
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ mh: 's6', mt: 's4' }}>
      <SegmentedControl
        variant="light"
        size={useSize()}
        itemActiveIndex={useDetailsSide()}
        items={[
          { text: t('DMM.detailsViewPage.selectorAmounts.income'), onPress: show(DetailsViewMode.INCOME) },
          { text: t('DMM.detailsViewPage.selectorAmounts.outcome'), onPress: show(DetailsViewMode.OUTCOME) },
        ]}
      />
    </Box>
  );
};
