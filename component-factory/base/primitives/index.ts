/** The layout, picture and icon primitives. */
export { Box, Box as Touchable } from '#box/Box.tsx';
export { useBoxMeasurements } from '#box/useBoxMeasurements.ts';
export { useScrollTo } from '#box/useScrollTo.ts';
export { withScrollValues } from '#box/withScrollValues.ts';
export { createIcon } from '#icon/createIcon.tsx';
export { Icon } from '#icon/Icon.tsx';
export { ComposedIcon } from '#image/ComposedIcon.tsx';
export { Image } from '#image/Image.tsx';
export { mapObjectFitToImageProps } from '#image/mapObjectFitToImageProps.ts';
export { cssToNativeStyle as mapNativeStyles } from '#styles/cssToNativeStyle.ts';
export { WebView } from 'react-native-webview';
export { Portal } from '#layers/Portal.tsx';
export { Spacer } from './Spacer.tsx';
export { Truncate } from './Truncate.tsx';
