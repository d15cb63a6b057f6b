/*
 * Shows a picture inside Pinchable, with a square skeleton in its place until useAspectRatio gives
 * a ratio. Only the picture's width is worked out here; its height follows from the ratio.
 */
import { Box, Image, useScreenDimensions } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { Pinchable } from './Pinchable.tsx';
import { useAspectRatio } from './useAspectRatio.ts';

interface ChatMediaImageProps {
  urlImage?: string;
  /** It stands in the middle of a step's page. */
  sbsImage?: boolean;
}

const MARGINS = 32;

/** A picture in its own proportions, which two fingers enlarge. */
export const ChatMediaImage = ({ urlImage, sbsImage = false }: ChatMediaImageProps) => {
  const { small: borderRadius } = useDesignSystemTheme().borderRadius;
  const screen = useScreenDimensions();
  const aspectRatio = useAspectRatio(urlImage);
  /** Of a step's page, which takes half the screen. */
  const side = Math.min(screen.width, screen.height / 2 - MARGINS);
  const across = screen.width - MARGINS;
  // On a step's page of a 400 by 800 screen, side is min(400, 400 - 32) = 368. A picture of ratio
  // 0.5 becomes 184 wide; one of ratio 2 would be 736 and is held at 400.
  const place = sbsImage
    ? ({ width: screen.width, height: side, justifyContent: 'center', alignItems: 'center' } as const)
    : ({ width: across, alignItems: 'flex-start' } as const);
  // The skeleton's edge: on that screen 368 - 32 = 336 on a step's page, and 400 - 32 = 368
  // elsewhere.
  const bone = (sbsImage ? side : screen.width) - MARGINS;
  return (
    <Pinchable>
      <Box sx={{ mb: 's6' }} styles={place}>
        {aspectRatio ? (
          <Image
            source={urlImage}
            styles={{
              width: sbsImage ? Math.min(screen.width, side * aspectRatio) : across,
              aspectRatio,
              borderRadius,
              overflow: 'hidden',
            }}
          />
        ) : (
          <SkeletonLight width={bone} height={bone} borderRadius={20} marginBottom={10} />
        )}
      </Box>
    </Pinchable>
  );
};
