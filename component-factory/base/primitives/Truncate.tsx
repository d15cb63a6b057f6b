import { Text, type TextProps } from 'react-native';

/** Text that ends in an ellipsis after so many lines. */
export const Truncate = ({ lines = 1, ...props }: TextProps & { lines?: number }) => (
  <Text {...props} numberOfLines={lines} ellipsizeMode="tail" />
);
