import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** A picture's width for its height, once that is known. */
export const useAspectRatio = (url?: string): number | undefined => {
  const [known, setKnown] = useState<{ url: string; aspectRatio: number }>();
  useEffect(() => {
    if (!url) return;
    let isWanted = true;
    Image.getSize(url, (width, height) => isWanted && setKnown({ url, aspectRatio: width / height }), noop);
    return () => {
      isWanted = false;
    };
  }, [url]);
  return known?.url === url ? known?.aspectRatio : undefined;
};
