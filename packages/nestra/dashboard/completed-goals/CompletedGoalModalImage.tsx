import { Box, Image } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Check } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { useImageVault } from '#images/useImageVault.ts';
import type { Vault } from '#records/types.ts';

const SIDE = 124;

/** Congratulates the customer on a goal. */
export const CompletedGoalModalImage = ({ unseenCompletedGoalVault: { image: path, name } }: { unseenCompletedGoalVault: Vault }) => {
  const { t } = useTranslation();
  const { image } = useImageVault(path);
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }}>
      <Box sx={{ mb: 's6' }}>
        <Box styles={{ width: SIDE, height: SIDE, borderRadius: 16, overflow: 'hidden' }} sx={{ bg: 'color_01.80' }}>
          <Image source={image} resizeMode="cover" />
        </Box>
        <ComposedElement
          size="large"
          mode="inner"
          icon={{ source: Check.Fill }}
          fill="color_01.50"
          sx={{ position: 'absolute', top: -12, right: -12, bg: 'color_02.100' }}
        />
      </Box>
      <Typography appearance="subtitle-100-04" textAlign="center">
        {t('nestra.dashboard.modalCompletedGoal.title1')}
      </Typography>
      <Typography appearance="subtitle-100-02" textAlign="center">
        {t('nestra.dashboard.modalCompletedGoal.title2')}
      </Typography>
      <Typography appearance="subtitle-100-04" textAlign="center">
        {t('nestra.dashboard.modalCompletedGoal.titleVaultName', { vaultName: name })}
      </Typography>
    </Box>
  );
};
