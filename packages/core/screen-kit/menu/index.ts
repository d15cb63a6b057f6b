export { IconCalloutClose, type IconCalloutCloseProps } from './IconCalloutClose.tsx';
export { MenuCallout, type MenuCalloutProps } from './MenuCallout.tsx';
