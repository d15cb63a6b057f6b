import { type ImageSource, useScreenDimensions } from '@component-factory/base';
import { ConvertPxToNumber, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { AnimatedElementCurveBezier } from './AnimatedElementCurveBezier.tsx';
import { AnimatedImages } from './AnimatedImages.tsx';
import {
  ANIMATION_4_IMAGE_TRANSLATE_DELAY,
  ANIMATION_4_IMAGE_TRANSLATE_DURATION,
  CONTROL_POINT,
  CONTROL_POINT_1,
  CONTROL_POINT_2,
  INITIAL_SCALE_IMAGE,
  INITIAL_SIZE_IMAGE,
} from './conclusionTimes.ts';

interface TransferImagesAnimationProps {
  sourceImage?: ImageSource;
  destinationImage?: ImageSource;
  isToAccount: boolean;
}

const HALF = INITIAL_SIZE_IMAGE / 2;

/** The pictures of both sides come from beyond the screen, meet in its middle and settle above the texts. */
export const TransferImagesAnimation = ({ sourceImage, destinationImage, isToAccount }: TransferImagesAnimationProps) => {
  const [{ width, height }] = useState(useScreenDimensions());
  const { spacing } = useDesignSystemTheme();
  const inset = ConvertPxToNumber(spacing.s7);
  const top = ConvertPxToNumber(spacing.s11);

  const startX = width - inset - HALF + (INITIAL_SIZE_IMAGE * INITIAL_SCALE_IMAGE) / 2;
  const meeting = width / 2 - inset - INITIAL_SIZE_IMAGE;
  const endAnchor = { x: -width / 2 + INITIAL_SIZE_IMAGE + inset, y: 0 };
  return (
    <AnimatedElementCurveBezier
      startAnchor={{ x: 0, y: height / 2 - top - HALF }}
      controlPoint={{ x: CONTROL_POINT.x + endAnchor.x, y: CONTROL_POINT.y }}
      endAnchor={endAnchor}
      delay={ANIMATION_4_IMAGE_TRANSLATE_DELAY}
      duration={ANIMATION_4_IMAGE_TRANSLATE_DURATION}
      style={{ flexDirection: 'row', justifyContent: 'space-between', marginTop: top }}
    >
      <AnimatedImages
        source={sourceImage}
        isRound={false}
        animation1={{ startX, controlPoint: CONTROL_POINT_1, endX: HALF }}
        animation2={{ start: HALF, end: meeting }}
      />
      <AnimatedImages
        source={destinationImage}
        isRound={isToAccount}
        animation1={{ startX: -startX, controlPoint: { x: CONTROL_POINT_2.x, y: CONTROL_POINT_2.y + top }, endX: -HALF }}
        animation2={{ start: -HALF, end: -meeting }}
        animation3={{ translateTo: { x: -HALF, y: HALF } }}
      />
    </AnimatedElementCurveBezier>
  );
};
