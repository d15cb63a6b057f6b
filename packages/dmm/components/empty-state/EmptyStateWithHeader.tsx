import { Box, type TypographyAppearance } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { HeaderBase } from '../header/HeaderBase.tsx';
import { EmptyStateBase } from './EmptyStateBase.tsx';

interface EmptyStateWithHeaderProps {
  header: string;
  /** With "b" tags. */
  text: string;
}

const useAppearance = createLook<TypographyAppearance>({ tvq: 'body-75-02', qx: 'body-100-01' });

/** A page that has nothing to show, with its way back. */
export const EmptyStateWithHeader = ({ header, text }: EmptyStateWithHeaderProps) => (
  <>
    <HeaderBase title={header} iconLeft />
    <Box styles={{ flex: 1, alignItems: 'center', justifyContent: 'center' }} sx={{ ph: 's7' }}>
      <EmptyStateBase
        sx={{ mb: 'xLarge' }}
        textBlock={{ text, baseProps: { appearance: useAppearance(), colorToken: 'secondary-light' } }}
      />
    </Box>
  </>
);
