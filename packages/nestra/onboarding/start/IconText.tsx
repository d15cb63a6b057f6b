import { Box, type IconForm, type SxColor, type TypographyColorToken } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

export interface IconTextProps {
  iconText?: string;
  /** In place of a text. */
  icon?: IconForm;
  colorIcon: SxColor;
}

const useColor = createLook<{ colorToken?: TypographyColorToken }>({ tvq: { colorToken: 'link-default-light' }, qx: {} });

const SIDE = 32;

/** The badge of a step. */
export const IconText = ({ iconText, icon, colorIcon }: IconTextProps) => {
  const color = useColor();
  const ring = { borderWidth: 1.4, borderStyle: 'solid', borderColor: colorIcon, bg: 'color_01.50' } as const;
  if (!iconText)
    return (
      <ComposedElement
        size="small"
        sizeOverride={{ width: SIDE, height: SIDE }}
        sx={ring}
        fill={colorIcon}
        icon={icon && { source: icon }}
      />
    );
  return (
    <Box styles={{ width: SIDE, height: SIDE, borderRadius: SIDE, alignItems: 'center', justifyContent: 'center' }} sx={ring}>
      <Typography appearance="body-100-03" {...color}>
        {iconText}
      </Typography>
    </Box>
  );
};
