import { useMemo } from 'react';
import { Image, type ImageStyle } from 'react-native';
import type { SvgPictureProps } from './SvgPicture.tsx';

const DOCUMENT = 'data:image/svg+xml;base64,';

/** Gives a document that the address holds the colour that it has on a phone, where it says none of its own. */
const paint = (uri: string, fill?: SvgPictureProps['fill']): string => {
  if (typeof fill !== 'string' || !uri.startsWith(DOCUMENT)) return uri;
  const svg = atob(uri.slice(DOCUMENT.length));
  return DOCUMENT + btoa(svg.replace(/<svg(?![^>]*\sstyle=)/, `<svg style="color:${fill};fill:${fill}"`));
};

/** A page shows the document as a picture, so that nothing in it can reach the page. */
export const SvgPicture = ({ uri, fill, alt, onError, width = '100%', height = '100%', preserveAspectRatio }: SvgPictureProps) => (
  <Image
    source={{ uri: useMemo(() => paint(uri, fill), [uri, fill]) }}
    resizeMode={preserveAspectRatio?.endsWith('slice') ? 'cover' : 'contain'}
    accessibilityLabel={alt}
    style={{ width, height } as ImageStyle}
    onError={({ nativeEvent }) => {
      console.warn('error fetching url', uri);
      onError?.(nativeEvent.error);
    }}
  />
);
