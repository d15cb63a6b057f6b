import { Image } from 'react-native';

/** Makes a page's texts find font files by their faces' names; a browser fetches each when a text first needs it. */
export const loadFonts = (files: Readonly<Record<string, number>>): void => {
  const known = new Set([...document.fonts].map(({ family }) => family));
  for (const [face, file] of Object.entries(files)) {
    const source = known.has(face) ? undefined : Image.resolveAssetSource(file);
    if (source) document.fonts.add(new FontFace(face, `url("${source.uri}")`));
  }
};
