import { Box, type TypographyAppearance } from '@component-factory/base';
import { ToggleButton, type ToggleButtonProps, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface Look {
  title: TypographyAppearance;
  disclaimer: TypographyAppearance;
  /** The row stands in a panel. */
  showContainer: boolean;
}

const useLook = createLook<Look>({
  tvq: { title: 'body-100-04', disclaimer: 'microcopy-100-02', showContainer: false },
  qx: { title: 'body-100-02', disclaimer: 'microcopy-100-01', showContainer: true },
});

/** A switch, and what it means that a transaction isn't part of the analysis. */
export const ExclusionRow = ({ disabled, ...toggle }: Pick<ToggleButtonProps, 'on' | 'disabled' | 'onPress'>) => {
  const { t } = useTranslation();
  const { title, disclaimer, showContainer } = useLook();
  const name = t('DMM.transactionDetail.toggleText');
  return (
    <Box
      styles={{ width: '100%', alignItems: 'flex-start', justifyContent: 'space-between' }}
      sx={{ gap: 's6', ...(showContainer && { bg: 'color_01.60', p: 's6', br: 'micro' }) }}
    >
      <Box styles={{ flexDirection: 'column', flex: 1 }} sx={{ gap: 's2' }}>
        <Typography appearance={title} colorToken={disabled ? 'secondary-light' : 'primary-light'}>
          {name}
        </Typography>
        <Typography appearance={disclaimer} colorToken={disabled || showContainer ? 'secondary-light' : 'primary-light'}>
          {t('DMM.transactionDetail.toggleDisclaimer')}
        </Typography>
      </Box>
      <ToggleButton {...toggle} disabled={disabled} accessibility={{ accessibilityLabel: name }} />
    </Box>
  );
};
