import { Box, type IconForm } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';

interface ChipWithIconProps {
  text: string;
  icon?: IconForm;
  onPress?: () => void;
}

const useAppearance = createLook({ tvq: 'body-75-03', qx: 'microcopy-100-01' } as const);

export const ChipWithIcon = ({ text, icon, onPress }: ChipWithIconProps) => (
  <Box
    onPress={onPress}
    styles={{ alignItems: 'center', border: '1px solid' }}
    sx={{ bg: 'color_01.50', borderColor: 'color_01.90', br: 'full', ph: 's6', pv: 's4', gap: 's2' }}
  >
    <Typography appearance={useAppearance()}>{text}</Typography>
    {icon && <ComposedElement mode="full" size="xxSmall" icon={{ source: icon }} fill="black" />}
  </Box>
);
