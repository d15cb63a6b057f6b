import { Box, type TypographyAppearance } from '@component-factory/base';
import { Button, Lottie, type LottieProps, Typography } from '@component-factory/components';
import { Plus } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { Animations } from '#components/animations/Animations.ts';

interface Look {
  getAnimation: () => LottieProps['animationData'];
  width: number;
  appearance: TypographyAppearance;
}

const useLook = createLook<Look>({
  tvq: { getAnimation: Animations.getEmptyStateIconTvq, width: 100, appearance: 'body-75-02' },
  qx: { getAnimation: Animations.getEmptyStateIconQx, width: 200, appearance: 'microcopy-100-01' },
});

/** Offers the customer's first tag. */
export const TagsEmptyState = ({ onOpenCreateTagDrawer }: { onOpenCreateTagDrawer: () => void }) => {
  const { t } = useTranslation();
  const { getAnimation, width, appearance } = useLook();
  const text = { appearance, colorToken: 'secondary-light', textAlign: 'center' } as const;
  return (
    <Box styles={{ flexDirection: 'column', flex: 1, alignItems: 'center', justifyContent: 'center' }} sx={{ ph: 's8' }}>
      <Lottie animationData={getAnimation()} loop width={width} height={100} />
      <Typography {...text} sx={{ mt: 's7' }}>
        {t('DMM.tags.editTagsEmptyStateText1')}
      </Typography>
      <Typography {...text} sx={{ mt: 's3', mb: 's8' }}>
        {t('DMM.tags.editTagsEmptyStateText2')}
      </Typography>
      <Button size="large" leftIcon={{ source: Plus.Outline }} onPress={onOpenCreateTagDrawer}>
        {t('DMM.tags.editTagsEmptyStateButton')}
      </Button>
    </Box>
  );
};
