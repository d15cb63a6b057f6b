import { Image } from 'react-native';
import type { SvgPictureProps } from './SvgPicture.tsx';

/** A page shows the document as a picture, so that nothing in it can reach the page. */
export const SvgPicture = ({ uri, alt, onError }: SvgPictureProps) => (
  <Image
    source={{ uri }}
    resizeMode="contain"
    accessibilityLabel={alt}
    style={{ width: '100%', height: '100%' }}
    onError={({ nativeEvent }) => onError?.(nativeEvent.error)}
  />
);
