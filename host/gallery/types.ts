import type { ComponentType } from 'react';

/** A file in `pages/` exports one as `page`; the gallery finds it by itself. */
export type GalleryPage = {
  title: string;
  section: 'Theme' | 'Kit' | 'Components' | 'Shared screens';
  /** Drawn inside the theme provider of the chosen brand and look. */
  Content: ComponentType;
};
