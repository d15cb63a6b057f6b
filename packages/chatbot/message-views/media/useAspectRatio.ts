import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { fetchText } from 'react-native-svg';

/** Where an SVG document says how large its drawing is. */
const SIZE = /<svg[^>]*\sviewBox=["']\s*(?:[^\s,]+[\s,]+){2}([\d.]+)[\s,]+([\d.]+)/;

/** A picture's width for its height, once that is known. */
export const useAspectRatio = (url?: string): number | undefined => {
  const [known, setKnown] = useState<{ url: string; aspectRatio: number }>();
  useEffect(() => {
    if (!url) return;
    let isWanted = true;
    const tell = (width: number, height: number) => isWanted && setKnown({ url, aspectRatio: width / height });
    const readDrawing = async () => {
      const [, width, height] = SIZE.exec((await fetchText(url)) ?? '') ?? [];
      tell(Number(width), Number(height));
    };
    // Phones measure bitmaps alone: of a drawing, an iPhone says that it has no size, and Android that it can't be read.
    const measureDrawing = () => void readDrawing().catch(noop);
    Image.getSize(url, (width, height) => (height > 0 ? tell(width, height) : measureDrawing()), measureDrawing);
    return () => {
      isWanted = false;
    };
  }, [url]);
  return known?.url === url ? known?.aspectRatio : undefined;
};
