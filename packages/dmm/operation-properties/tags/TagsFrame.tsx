import { Box } from '@component-factory/base';
import { DividerLine, Typography, type TypographyProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

interface TagsFrameProps {
  showDivider?: boolean;
  /** Stands in a card, which has sides of its own. */
  isInCard?: boolean;
  children: ReactNode;
}

const useLabelLook = createLook<TypographyProps>({
  tvq: { appearance: 'microcopy-100-01' },
  qx: { appearance: 'microcopy-75-03', textCase: 'upper', fontWeight: 'semiStrong' },
});

/** A transaction's tags under their name. */
export const TagsFrame = ({ showDivider = false, isInCard = false, children }: TagsFrameProps) => {
  const { t } = useTranslation();
  const look = useLabelLook();
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }} sx={{ ph: isInCard ? 's0' : 's7' }}>
      <Typography {...look} colorToken="secondary-light">
        {t('DMM.tags.tags')}
      </Typography>
      <Box styles={{ flexWrap: 'wrap', alignItems: 'center' }} sx={{ pt: 's4', pb: 's6', gap: 's4' }}>
        {children}
      </Box>
      {showDivider && <DividerLine />}
    </Box>
  );
};
