import { Box, type IconForm, type SxColor } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';

export interface BannerIcon {
  icon: IconForm;
  /** Of the disc behind it. */
  color: SxColor;
}

interface BannerExpandableHeaderProps {
  headerTitle: string;
  iconLeft: BannerIcon;
  iconRight?: IconForm;
  /** There is no card around it, whose corners it would have. */
  isAlone?: boolean;
}

/** Says what a banner is about. */
export const BannerExpandableHeader = ({ headerTitle, iconLeft, iconRight, isAlone = false }: BannerExpandableHeaderProps) => (
  <Box
    styles={{ alignItems: 'center', minHeight: 48 }}
    sx={{ bg: 'color_01.70', ph: 's5', pv: 's3', gap: 's4', br: isAlone ? 'xxxSmall' : undefined }}
  >
    <ComposedElement mode="inner" size="xSmall" icon={{ source: iconLeft.icon }} fill="color_01.50" sx={{ bg: iconLeft.color }} />
    <Typography appearance="body-100-04" alternativeStyleProperties={{ flex: 1 }}>
      {headerTitle}
    </Typography>
    {iconRight && (
      <Box styles={{ width: 35, height: 35, alignItems: 'center', justifyContent: 'center' }}>
        <ComposedElement size="xxSmall" icon={{ source: iconRight }} fill="color_01.400" />
      </Box>
    )}
  </Box>
);
