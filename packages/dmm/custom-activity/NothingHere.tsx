import { Box, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { EmptyWidget } from '@component-factory/icons/aurelle';
import { Widget } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';

const useLook = createLook<{ icon: IconForm; text: TypographyAppearance }>({
  tvq: { icon: EmptyWidget.Outline, text: 'body-75-02' },
  qx: { icon: Widget.Outline, text: 'microcopy-100-06' },
});

/** In the place of rows, when there are none. */
export const NothingHere = ({ text }: { text: string }) => {
  const look = useLook();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', gap: 8 }} sx={{ pv: 's7', ph: 's7' }}>
      <ComposedElement size="xxLarge" icon={{ source: look.icon }} fill="color_01.100" />
      <Typography appearance={look.text} colorToken="secondary-light" textAlign="center">
        {text}
      </Typography>
    </Box>
  );
};
