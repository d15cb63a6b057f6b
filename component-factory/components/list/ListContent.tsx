import { Box } from '@component-factory/base';
import type { ListContentProps } from './types.ts';
import { withinRow } from './withinRow';

/** A part of a row. One that gives way takes its content with it. */
export const ListContent = ({
  onPress,
  testID,
  accessibility,
  native,
  web: _web,
  className: _className,
  children,
  ...styles
}: ListContentProps) => (
  <Box
    onPress={onPress}
    testID={testID}
    accessibility={accessibility}
    styles={{ flexDirection: 'row', justifyContent: 'space-between', ...styles }}
    native={native && { styles: native }}
  >
    {(styles.flex || styles.flexShrink) && !styles.flexDirection ? withinRow(children) : children}
  </Box>
);
