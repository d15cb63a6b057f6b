import { Box, type TypographyAppearance } from '@component-factory/base';
import { DividerLine, ToggleButton, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { getIsWeeklyViewVisualizationMode } from '#state/base/selectors.ts';

interface Look {
  appearance: TypographyAppearance;
  spacing: 's6' | 's7';
}

const useLook = createLook<Look>({ tvq: { appearance: 'body-75-02', spacing: 's6' }, qx: { appearance: 'body-100-01', spacing: 's7' } });

/** Whether the chart has a bar for each week in place of each day. */
export const GraphSelectorWeek = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isWeekly = useSelector(getIsWeeklyViewVisualizationMode);
  const { appearance, spacing } = useLook();
  const label = t('DMM.shared.graph.toggleWeeks');
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pb: 's7' }}>
      <DividerLine backgroundColor="#E9EAF2" />
      <Box styles={{ justifyContent: 'space-between', alignItems: 'center' }} sx={{ mt: spacing }}>
        <Typography appearance={appearance}>{label}</Typography>
        <ToggleButton
          size="small"
          on={isWeekly}
          accessibility={{ accessibilityLabel: label }}
          onPress={() => dispatch(DMMActions.base.updateWeeklyViewVisualizationMode(!isWeekly))}
        />
      </Box>
    </Box>
  );
};
