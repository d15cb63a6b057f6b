import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { keepTogether } from '#texts/keepTogether.ts';

type Look = Record<'plain' | 'bold', TypographyAppearance>;

const LARGE: Look = { plain: 'headline-75-04', bold: 'headline-75-02' };
const useLook = createLook<Look>({ tvq: LARGE, qx: { plain: 'subtitle-200-01', bold: 'subtitle-200-01' } });

interface TitleProps {
  /** With its bold parts between "<b>" and "</b>". */
  text: string;
  /** In the second brand, too. */
  isLarge?: boolean;
}

/** A page's question. */
export const Title = ({ text, isLarge = false }: TitleProps) => {
  const look = useLook();
  const { plain, bold } = isLarge ? LARGE : look;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6' }}>
      <ComposableTypography text={keepTogether(text)} baseProps={{ appearance: plain }} tags={{ b: { appearance: bold } }} />
    </Box>
  );
};
