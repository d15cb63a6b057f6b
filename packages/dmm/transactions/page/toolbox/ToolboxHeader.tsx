import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { getSelectedTransactionPrimarySelectionIds } from '#state/transactions/selectors.ts';
import { writeCount } from '../../selection/writeCount.ts';

const useLook = createLook({
  tvq: {
    backgroundColor: 'color_01.400',
    number: 'body-75-04',
    label: 'body-75-04',
    clear: { appearance: 'microcopy-100-03', colorToken: 'primary-dark' },
  },
  qx: {
    backgroundColor: '#1F304C',
    number: 'microcopy-75-02',
    label: 'body-100-06',
    clear: { appearance: 'microcopy-100-02', colorToken: 'interaction-02-100' },
  },
} as const);

/** Tells how many transactions are selected, and can let go of them. */
export const ToolboxHeader = () => {
  const { backgroundColor, number, label, clear } = useLook();
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const count = useSelector(getSelectedTransactionPrimarySelectionIds).length;
  const clearSelection = () => dispatch(DMMActions.transactions.clearAllSelectedTransactions());
  return (
    <Box
      sx={{ bg: backgroundColor, ph: 's5', gap: 's4' }}
      styles={{ minHeight: 56, alignItems: 'center', justifyContent: 'space-between' }}
    >
      <Box
        sx={{ gap: 's4' }}
        styles={{ flexShrink: 1, alignItems: 'center' }}
        accessibility={{ native: { accessible: true } }}
        native={{ accessibilityLiveRegion: 'polite' }}
      >
        <Box
          sx={{ bg: 'color_01.50', ph: 's4' }}
          styles={{ minWidth: 24, minHeight: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' }}
        >
          <Typography appearance={number} colorToken="primary-light">
            {writeCount(count)}
          </Typography>
        </Box>
        <Typography appearance={label} colorToken="primary-dark" styles={{ flexShrink: 1 }}>
          {t(`DMM.multipleSelection.${count === 1 ? 'selectedIndividual' : 'selectedMultiple'}`)}
        </Typography>
      </Box>
      <Box onPress={clearSelection} accessibility={{ accessibilityRole: 'button' }} styles={{ minHeight: 44, alignItems: 'center' }}>
        <Typography {...clear}>{t('DMM.multipleSelection.clearSelection')}</Typography>
      </Box>
    </Box>
  );
};
