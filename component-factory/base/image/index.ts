export { ComposedIcon } from './ComposedIcon.tsx';
export { Image, type ImageProps } from './Image.tsx';
export { mapObjectFitToImageProps, type ObjectFit } from './mapObjectFitToImageProps.ts';
export type { ImageSource, SvgDrawingProps } from './types.ts';
