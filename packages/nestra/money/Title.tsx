import { Box } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { keepTogether } from '#texts/keepTogether.ts';

const useAppearances = createLook({
  tvq: { plain: 'headline-75-04', bold: 'headline-75-02' },
  qx: { plain: 'subtitle-200-01', bold: 'subtitle-200-01' },
} as const);

/** A page's question, with its bold parts between "<b>" and "</b>". */
export const Title = ({ text }: { text: string }) => {
  const { plain, bold } = useAppearances();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6' }}>
      <ComposableTypography text={keepTogether(text)} baseProps={{ appearance: plain }} tags={{ b: { appearance: bold } }} />
    </Box>
  );
};
