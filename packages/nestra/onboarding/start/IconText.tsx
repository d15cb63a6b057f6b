import type { IconForm, SxColor, TypographyColorToken } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

export interface IconTextProps {
  iconText?: string;
  /** In place of a text. */
  icon?: IconForm;
  colorIcon: SxColor;
}

const useColor = createLook<{ colorToken?: TypographyColorToken }>({ tvq: { colorToken: 'link-default-light' }, qx: {} });

/** The badge of a step. */
export const IconText = ({ iconText, icon, colorIcon }: IconTextProps) => {
  const color = useColor();
  return (
    <ComposedElement
      size="small"
      sizeOverride={{ width: 32, height: 32 }}
      sx={{ borderWidth: 1.4, borderStyle: 'solid', borderColor: colorIcon, bg: 'color_01.50' }}
      fill={colorIcon}
      icon={icon && { source: icon }}
      text={{ content: iconText, props: { appearance: 'body-100-03', ...color } }}
    />
  );
};
