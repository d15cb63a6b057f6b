import type { ReactNode } from 'react';
import { layText } from '#row-parts/index.ts';
import { Typography, type TypographyProps } from '#typography/index.ts';

/** A text in the look of its row, or a node in place of it. */
export type CardTitleContent = { mode: 'custom'; content?: ReactNode } | { mode?: undefined; text?: string };

type CardTitleProps = {
  title: CardTitleContent;
  /** The text's properties; later ones win. */
  layers: readonly (TypographyProps | undefined)[];
};

export const CardTitle = ({ title, layers }: CardTitleProps) =>
  title.mode === 'custom' ? title.content : <Typography {...layers.reduce<TypographyProps>(layText, {})}>{title.text}</Typography>;
