import { Box, type ImageSource, useColorToken } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { LoaderLottie } from '#components/light/LoaderLottie.tsx';

interface MultiAvatarProps {
  /** The category's. */
  icon?: ImageSource;
  /** The merchant's logo. */
  brand: ImageSource;
  /** The transaction gets this category. */
  isLoading?: boolean;
}

const SIDE = 89;
const GLYPH = 33;
const RING = { position: 'absolute', top: 31.11, left: 31.11, width: 61.6, height: 61.6, borderRadius: 31 } as const;
const LOADER = { width: 50, height: 50 };

/** A merchant, and over it what was bought. */
export const MultiAvatar = ({ icon, brand, isLoading = false }: MultiAvatarProps) => {
  const toColor = useColorToken();
  return (
    <Box styles={{ width: SIDE, height: SIDE }}>
      <ComposedElement size="xLarge" mode="full" fill="color_02.100" icon={{ source: brand, resizeMode: 'cover' }} />
      <Box styles={RING} sx={{ bg: 'color_01.50' }} />
      <ComposedElement
        size="xLarge"
        mode="inner"
        fill={isLoading ? 'color_01.50' : 'color_02.100'}
        icon={{ source: icon }}
        container={{
          styles: {
            position: 'absolute',
            top: GLYPH,
            left: GLYPH,
            border: '1.4px solid',
            borderColor: toColor('color_02.100'),
            backgroundColor: toColor(isLoading ? 'color_02.100' : 'color_01.50'),
          },
        }}
      />
      {isLoading && <LoaderLottie containerStyles={{ top: GLYPH + 3, left: GLYPH + 3 }} lottieStyles={LOADER} />}
    </Box>
  );
};
