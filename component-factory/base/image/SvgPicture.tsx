import type { SvgProps } from 'react-native-svg';
import { SvgCssUri } from 'react-native-svg/css';
import { useHandler } from '#tools/useHandler.ts';

export type SvgPictureProps = SvgProps & { uri: string; alt?: string; onError?: (error: unknown) => void };

/** Fetches an SVG document, styles included, and draws it; a new address starts afresh. */
export function SvgPicture({ uri, alt, onError, ...props }: SvgPictureProps) {
  const failed = useHandler((error: unknown) => {
    console.warn('error fetching url', uri);
    onError?.(error);
  });
  return <SvgCssUri key={uri} uri={uri} accessibilityLabel={alt} width="100%" height="100%" {...props} onError={failed} />;
}
