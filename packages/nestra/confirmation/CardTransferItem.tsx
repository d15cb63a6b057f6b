import { Box, Image, type ImageSource } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';

interface CardTransferItemProps {
  sourceImage?: ImageSource;
  text?: string;
  isImageRounded: boolean;
}

/** Of two lines, so that both pictures stand at the same height. */
export const TEXT_HEIGHT = 36;

/** One side of a transfer. */
export const CardTransferItem = ({ sourceImage, text, isImageRounded }: CardTransferItemProps) => {
  const { s11: side } = useDesignSystemTheme().spacing;
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', width: 104 }} sx={{ gap: 's4' }}>
      <Box styles={{ overflow: 'hidden', width: side, height: side }} sx={{ br: isImageRounded ? 'large' : 'xxxSmall', bg: 'color_01.80' }}>
        <Image source={sourceImage} resizeMode="cover" />
      </Box>
      <Box styles={{ height: TEXT_HEIGHT }}>
        <Typography appearance="microcopy-100-02" textAlign="center" native={{ numberOfLines: 2 }}>
          {text}
        </Typography>
      </Box>
    </Box>
  );
};
