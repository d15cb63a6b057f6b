import { Box } from '@component-factory/base';
import type { ListContentProps } from './types.ts';

/** A part of a row. */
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
    {children}
  </Box>
);
