import type { ReactNode } from 'react';
import type { CheckboxProps } from '#checkbox/index.ts';
import type { RoundIconProps } from '#round-icon/index.ts';
import type { ListRowProps, TextElementContent, TextPairContent } from '#row-parts/index.ts';

type Texts = TextPairContent & { title: TextElementContent };

export type TransactionEndContent = {
  /** The amount; it stands before the control. */
  textsContent?: Texts;
} & (
  | { type: 'menu'; onPress?: () => void }
  | { type: 'checkbox'; checkboxProps?: CheckboxProps }
  | { type: 'custom'; otherContent?: ReactNode }
  | { type?: undefined }
);

export type TransactionListElementProps = ListRowProps & {
  startContent?: RoundIconProps;
  middleContent?: Texts;
  endContent?: TransactionEndContent;
};
