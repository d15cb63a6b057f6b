import type { FontWeightKey } from '@component-factory/base';
import type { ReactNode, Ref } from 'react';
import type { InputFieldHandle, InputFieldProps } from '#input-field/index.ts';

export type ContainerProps = {
  /** As wide as its content, unless it has a `width`. */
  inline?: boolean;
  /** Where the text stands, and the lines below it. */
  justifyContent?: 'flex-start' | 'center' | 'flex-end';
  showCharacterCounter?: boolean;
};

export type InputTextBlockProps = InputFieldProps &
  ContainerProps & {
    fontWeight?: FontWeightKey;
    /** Stands behind the text, such as a currency. */
    suffix?: string;
    /** The theme's edit icon, while there is nothing to clear. */
    showDefaultActionElement?: boolean;
    /** In place of that icon. */
    customEndElement?: ReactNode;
    ref?: Ref<InputFieldHandle>;
  };
