import { Box, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { HeaderBase } from '../header/HeaderBase.tsx';
import { EmptyStateBase } from './EmptyStateBase.tsx';

interface EmptyStateWithHeaderProps {
  header: string;
  /** With "b" tags. */
  text: string;
}

const useLook = createLook<{ appearance: TypographyAppearance; colorToken: TypographyColorToken }>({
  tvq: { appearance: 'body-75-02', colorToken: 'interaction-03-90' },
  qx: { appearance: 'body-100-01', colorToken: 'link-disabled-light' },
});

/** A page that has nothing to show, with its way back. */
export const EmptyStateWithHeader = ({ header, text }: EmptyStateWithHeaderProps) => (
  <>
    <HeaderBase title={header} iconLeft />
    <Box styles={{ flex: 1, alignItems: 'center', justifyContent: 'center' }} sx={{ ph: 's7' }}>
      <EmptyStateBase sx={{ mb: 'xLarge' }} textBlock={{ text, baseProps: useLook() }} />
    </Box>
  </>
);
