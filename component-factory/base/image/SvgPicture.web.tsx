import { Image, type ImageStyle } from 'react-native';
import type { SvgPictureProps } from './SvgPicture.tsx';

/** A page shows the document as a picture, so that nothing in it can reach the page. */
export const SvgPicture = ({ uri, alt, onError, width = '100%', height = '100%' }: SvgPictureProps) => (
  <Image
    source={{ uri }}
    resizeMode="contain"
    accessibilityLabel={alt}
    style={{ width, height } as ImageStyle}
    onError={({ nativeEvent }) => {
      console.warn('error fetching url', uri);
      onError?.(nativeEvent.error);
    }}
  />
);
