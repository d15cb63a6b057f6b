import { absoluteFillStyle, Box, Image } from '@component-factory/base';
import { LinearGradient, Loader, Typography } from '@component-factory/components';
import { useImageVault } from '#images/useImageVault.ts';
import { ItemImageCarouselRightIcon } from './ItemImageCarouselRightIcon.tsx';

interface ItemImageCarouselItemProps {
  name: string;
  /** An address or a file. */
  image?: string;
  /** The photo is on its way to the service. */
  isLoading: boolean;
  showButtonCamera: boolean;
  handlePress: () => void;
}

const CARD = { width: 200, height: 175, borderRadius: 16, overflow: 'hidden', alignItems: 'flex-end', position: 'relative' } as const;
const SHADE = [
  { value: '#000000', opacity: 0 },
  { value: '#000000', opacity: 50 },
] as const;

/** A category with its picture, or with the customer's own in its place. */
export const ItemImageCarouselItem = ({ name, image: path, isLoading, showButtonCamera, handlePress }: ItemImageCarouselItemProps) => {
  const { image } = useImageVault(path);
  return (
    <Box styles={CARD} sx={{ bg: 'color_01.80' }}>
      <Box styles={absoluteFillStyle}>
        <Image source={image} resizeMode="cover" />
      </Box>
      <Box styles={absoluteFillStyle}>
        <LinearGradient colors={SHADE} />
      </Box>
      {isLoading && <Loader containerProps={absoluteFillStyle} />}
      <Box styles={{ flex: 1, justifyContent: 'space-between', alignItems: 'flex-end' }} sx={{ p: 's5', gap: 's4' }}>
        <Typography appearance="body-100-03" colorToken="primary-dark" numberOfLines={2} alternativeStyleProperties={{ flexShrink: 1 }}>
          {name}
        </Typography>
        {showButtonCamera && <ItemImageCarouselRightIcon onPress={handlePress} />}
      </Box>
    </Box>
  );
};
