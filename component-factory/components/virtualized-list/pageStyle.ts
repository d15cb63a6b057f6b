import type { ViewStyle } from 'react-native';

/** A phone's pager stops at each page by itself. */
export const pageStyle: ViewStyle = {};
