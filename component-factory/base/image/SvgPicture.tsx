/*
 * Loads the text of an SVG document in an effect and draws it once it has arrived. Failures to
 * load and failures to draw both end in `failed`, which warns and tells the caller.
 */
import { useEffect, useState } from 'react';
import { fetchText, type SvgProps, SvgXml } from 'react-native-svg';
import { SvgCss } from 'react-native-svg/css';
import { useHandler } from '#tools/useHandler.ts';

export type SvgPictureProps = SvgProps & { uri: string; alt?: string; onError?: (error: unknown) => void };

/** Fetches an SVG document, styles included, and draws it; a new address starts afresh. */
export function SvgPicture({ uri, alt, onError, ...props }: SvgPictureProps) {
  // The address is kept beside its text, so that after a change of `uri` the old drawing is
  // dropped at once, without waiting for the new one.
  const [fetched, setFetched] = useState<{ uri: string; xml: string | null }>();
  const failed = useHandler((error: unknown) => {
    console.warn('error fetching url', uri);
    onError?.(error);
  });
  useEffect(() => {
    // Belongs to one run of the effect. An answer that arrives after the address changed or the
    // component went away is ignored, be it a text or an error.
    let isWanted = true;
    fetchText(uri).then(
      (xml) => isWanted && setFetched({ uri, xml }),
      (error) => isWanted && failed(error),
    );
    return () => {
      isWanted = false;
    };
  }, [uri, failed]);

  const xml = fetched?.uri === uri ? fetched.xml : null;
  // What reads styles takes phones long to load.
  const Drawing = xml?.includes('<style') ? SvgCss : SvgXml;
  // A width or height among the given properties replaces the 100%, while `onError` comes last and
  // can't be replaced.
  return <Drawing xml={xml} accessibilityLabel={alt} width="100%" height="100%" {...props} onError={failed} />;
}
