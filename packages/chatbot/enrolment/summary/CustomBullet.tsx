import { Box, type IconForm } from '@component-factory/base';
import { ComposableTypography, ComposedElement } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';

export interface Notice {
  /** With its bold parts marked. */
  text: string;
  icon: IconForm;
}

const useCustomBulletTheme = createLook({
  tvq: { size: 'small', appearance: 'body-100-02', bold: 'body-100-04', fill: 'color_02.100' },
  qx: { size: 'xSmall', appearance: 'body-100-01', bold: 'body-100-05', fill: 'color_02.100' },
} as const);

/** What the customer should know, in a row. */
export const CustomBullet = ({ text, icon }: Notice) => {
  const { size, appearance, bold, fill } = useCustomBulletTheme();
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ mb: 's7', gap: 16 }}>
      <ComposedElement mode="full" size={size} icon={{ source: icon }} fill={fill} />
      <Box styles={{ flex: 1, flexDirection: 'column' }}>
        <ComposableTypography text={text} baseProps={{ appearance }} tags={{ bold: { appearance: bold } }} />
      </Box>
    </Box>
  );
};
