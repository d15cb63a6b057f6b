import type { BoxProps, StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { ListDivider } from '#list/index.ts';

export type AccordionItemProps = Pick<BoxProps, 'onPress' | 'testID'> & {
  /** What always shows. A function is told whether the item is open. */
  header: { startContent: { content: ReactNode | ((isOpen: boolean) => ReactNode); containerProps?: StyleRecord } };
  /** What shows while the item is open. */
  body: { content?: ReactNode; containerProps?: StyleRecord };
  /** The item starts from this and follows its changes; presses open and close it as well. */
  expanded?: boolean;
  /** Leaves it to `expanded` alone to open and close the item. */
  disableOnPress?: boolean;
  /** Told when a press has opened or closed the item. */
  onChange?: (isOpen: boolean) => void;
  /** The line below the item; unless `inside` is false it begins with the header's content. */
  divider?: ListDivider;
  containerProps?: StyleRecord;
  /** For web pages only. */
  className?: string;
};
