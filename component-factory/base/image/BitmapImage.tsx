/*
 * Draws a bitmap with React Native's `Image`, translating the project's style records, alternative
 * text and error callback into its properties.
 */
import { type ImageProps as PlatformImageProps, type ImageStyle, Image } from 'react-native';
import { cssToNativeStyle } from '#styles/cssToNativeStyle.ts';
import type { StyleRecord } from '#styles/types.ts';

export type BitmapImageProps = Pick<PlatformImageProps, 'source' | 'resizeMode'> & {
  alt?: string;
  styles?: StyleRecord;
  native?: { styles?: StyleRecord };
  onError?: (error: unknown) => void;
};

/**
 * Native styles win over the shared ones. Without an alternative text the image isn't an
 * accessibility element, and `onError` gets the bare error instead of the platform's event.
 */
export const BitmapImage = ({ source, resizeMode, alt, styles, native, onError }: BitmapImageProps) => (
  <Image
    source={source}
    resizeMode={resizeMode}
    accessibilityLabel={alt}
    accessible={Boolean(alt)}
    style={cssToNativeStyle({ ...styles, ...native?.styles }) as ImageStyle}
    onError={onError && (({ nativeEvent }) => onError(nativeEvent.error))}
  />
);
