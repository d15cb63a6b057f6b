import type { ImageResizeMode } from 'react-native';

export type ObjectFit = 'contain' | 'cover' | 'fill' | 'none' | 'scale-down';
type FitProps = { resizeMode?: ImageResizeMode; preserveAspectRatio?: string };

const fits: Record<ObjectFit, FitProps> = {
  contain: { resizeMode: 'contain', preserveAspectRatio: 'xMidYMid meet' },
  cover: { resizeMode: 'cover', preserveAspectRatio: 'xMidYMid slice' },
  fill: { resizeMode: 'stretch', preserveAspectRatio: 'none' },
  none: { resizeMode: 'none', preserveAspectRatio: 'xMidYMid meet' },
  'scale-down': { resizeMode: 'center', preserveAspectRatio: 'xMidYMid meet' },
};

/** How bitmaps and vector drawings fill their box, from the style sheet's word for it. */
export const mapObjectFitToImageProps = (objectFit?: ObjectFit): FitProps => (objectFit ? fits[objectFit] : {});
