import { Dimensions } from 'react-native';

/** The heights of the cards. */
export const WidgetSizes = { XS: 172, S: 228, M: 263 } as const;
export type WidgetSizes = (typeof WidgetSizes)[keyof typeof WidgetSizes];

/** Of every card: two stand side by side. */
export const WIDGET_WIDTH = Dimensions.get('window').width / 2 - 26;
