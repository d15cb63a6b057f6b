import { Box } from '@component-factory/base';
import { ComposableTypography, DividerLine } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const BOLD = { b: { appearance: 'body-75-04' } } as const;

const TipTvq = () => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's8', pv: 's7', gap: 's6' }}>
    <DividerLine size="135px" />
    <ComposableTypography
      text={useTranslation().t('nestra.rules.resume.youCanChangeRule')}
      textAlign="center"
      baseProps={{ appearance: 'body-75-02' }}
      tags={BOLD}
    />
    <DividerLine size="135px" />
  </Box>
);

/** Reminds that a rule isn't for ever. */
export const Tip = withMultiApp({ tvq: TipTvq, qx: () => null });
